using static Corvanta.Origin.VedudRedo.VedudRedoSFX;

namespace Corvanta.Origin.VedudRedo;

/// <summary>Vedud wants to climb his tower, and only a child's voice carries him up.</summary>
[Scene("VedudRedoGame")]
[NeedsClassicChild]
public sealed partial class VedudRedoGame() : PlayedGame(new AudioDB<VedudRedoSFX>(table: "VedudRedo.VedudRedoSFX"))
{
    const string Headquarters = "HQ-3in1";
    const string Ending = "VedudRedoEnding";

    static readonly AudioDB<Dialogues> dialogues = new(table: "VedudRedo.Dialogues");

    readonly ChallengeManagerRedo challenges = new();
    readonly Challenge practice = ChallengeData.Practice();
    readonly Actor vedud = new(VedudPuppet.Front) { Order = Tower.Vedud };
    readonly MicSystem mic = new();
    readonly SoundSource horns = new() { Group = Mixer.Effects };
    readonly List<SpriteRenderer> gems = [];
    readonly Board board = new();
    Cable cable = null!;
    TalkButton button = null!;
    StageObject front = null!;
    SpriteRenderer rack = null!;
    CloudTransitionHandlerInUICanvas clouds = null!;
    BackToWorld way = null!;
    int step;

    protected override IEnumerable<Asset> Needs =>
        [
            Tower.Sheet,
            VedudPuppet.Front,
            dialogues,
            practice.Word!,
            .. challenges.Needs,
            .. CloudTransitionHandlerInUICanvas.Needs,
        ];

    protected override WayOut CastHalf(Canvas buttons)
    {
        Put("Volumes", new ChildsVolumes());
        clouds = Put("Clouds", new CloudTransitionHandlerInUICanvas());
        way = BackToWorld.PutOn(buttons, clouds);
        way.LeadsTo = WayBack;
        return way;
    }

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Voice", new AudioHandler(dialogues));
        Hand.Speaks = false;
        var tower = Put("Tower");
        Tower.Put(tower);
        tower.Add(new BoxCollider { Size = new(16, 24), Offset = new(0, 6) });
        tower.Add(Sparkling(Tap));
        for (var gem = 0; gem < ChallengeManagerRedo.Steps; gem++)
            gems.Add(
                Put("Gem", new SpriteRenderer(Tower.Gems[gem]) { Order = Tower.Gem }, Tower.PlaceOf(gem + 1) + overStep)
            );
        Put("Vedud", vedud.SpeaksAs("Vedud"), Tower.PlaceOf(0)).With(horns).With(new Toy(Tickle));
        cable = Put("Cable", new Cable(vedud));
        var camera = Put("Camera", new Camera()).Object;
        camera.Tag = Camera.MainTag;
        front = new StageObject("Front", camera);
        button = front.Put("Button", new TalkButton(cable));
        front.Put("Board", board);
        board.Tapped = Repeat;
        rack = front.Put("Rack", new SpriteRenderer(Tower.Rack) { Order = Tower.Front - 5 }, rackAway);
        Put("Microphone", mic);
    }

    // What happens.
    protected override Story Play()
    {
        Response.Prepare(isAbout: true).Forget(this);
        Report("game_started");
        yield return clouds.ClearCloud();
        yield return Wait.For(Greet());
        if (IsLessonDue)
            yield return Wait.For(Teach());
        for (step = 0; step < ChallengeManagerRedo.Steps; step++)
        {
            yield return Wait.For(AskFor(challenges.GetChallenge()));
            Report("step_completed");
            yield return Wait.For(Climb());
            challenges.UpdateChallengeType(score, step + 1, wasThereWrongAnswerOnLastStep);
            wasThereWrongAnswerOnLastStep |= wrongAnswer;
        }
        Complete();
        VedudWin.Play();
        yield return Wait.All(vedud.Play("giggle"), Wait.Seconds(1.2f));
        way.LeadsTo = Ending;
        Finish();
    }

    Story Greet()
    {
        Voices.Kept.Clear();
        if (!mic.IsDeaf)
        {
            vedud.Play("hush");
            yield return mic.StartMicPre();
        }
        vedud.Play("idle");
        if (mic.IsDeaf)
        {
            vedud.Wear("woolly");
            yield return Wait.All(vedud.Play("giggle"), Say(Dialogues.EarMuffs));
        }
        yield return Wait.All(vedud.Play("wave"), Say(IsLessonDue ? Dialogues.VedudIntro : Dialogues.HelpToJump));
    }

    Story AskFor(Challenge challenge)
    {
        asked = challenge;
        yield return Wait.All(board.SetChallenge(challenge, step), button.Come(step));
        yield return Wait.For(Instruct());
        yield return Wait.For(Answer(challenge));
    }

    /// <summary>The voice that he has just heard comes out of his horns, and up he goes.</summary>
    Story Climb()
    {
        board.MoveUp();
        button.Go();
        if (asked.Word?.Item.Audio is { } word && !mic.IsDeaf)
            yield return Tell(word);
        var (from, to) = (Tower.PlaceOf(step), Tower.PlaceOf(step + 1));
        VedudRedoSFX.Jump.Play();
        vedud.Play("leap");
        yield return Wait.Seconds(0.25f);
        Trumpet();
        Camera.Main.MoveYTo((step + 1) * Tower.Rise, 1.1f).Eased(Ease.InOutSine);
        Particles.Burst(ParticleKind.Sparks, from);
        yield return vedud.JumpTo(to, 1.5f, 0.8f);
        yield return Wait.For(Collect(gems[step]));
    }

    void Trumpet()
    {
        if (taken is { HasVoice: true } said)
        {
            Voices.Kept.Add(said.Clip, said.Tone);
            horns.Pitch = 1.2f;
            horns.Play(said.Clip);
        }
        else
            asked.Word?.Item.Audio.PlayAside();
    }

    Story Collect(SpriteRenderer gem)
    {
        GemHit.Play();
        rack.MoveTo(Tower.RackPlace, 0.4f, local: true).Eased(Ease.OutBack);
        yield return gem.MoveBy(new Vector2(0, 0.7f), 0.35f).Eased(Ease.OutBack);
        GemUI.Play();
        gem.Object.SetParent(front);
        gem.Order = Tower.Front - 4;
        gem.ScaleTo(0.72f, 0.5f);
        yield return gem.JumpTo(Tower.RackPlace + new Vector2(Tower.GemInRack(step), 0), 0.8f, 0.5f, local: true);
        gem.PunchScale(0.4f, 0.5f, vibrato: 5);
    }

    void Tickle()
    {
        if (mic.IsRecording)
            return;
        VedudGiggle.Play();
        vedud.Play("giggle");
    }
}
