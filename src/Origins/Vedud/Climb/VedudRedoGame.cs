using static Corvanta.Origin.VedudRedo.VedudRedoSFX;

namespace Corvanta.Origin.VedudRedo;

/// <summary>Vedud wants to climb his tower, and only a child's voice carries him up.</summary>
[Scene("VedudRedoGame")]
[NeedsClassicChild]
public sealed partial class VedudRedoGame() : SpeechGame(new AudioDB<VedudRedoSFX>(table: "VedudRedo.VedudRedoSFX"))
{
    const string Ending = "VedudRedoEnding";
    const float SizeInRack = 0.72f;

    static readonly AudioDB<Dialogues> dialogues = new(table: "VedudRedo.Dialogues");
    static readonly Vector2 overStep = new(0, 2.1f);
    static readonly Vector2 rackAway = Tower.RackPlace + new Vector2(0, 3);

    readonly Challenge practice = ChallengeData.Practice;
    readonly List<SpriteRenderer> gems = [];
    readonly List<SpriteRenderer> threads = [];
    readonly Board board = new();
    ChallengeManagerRedo? challenges;
    Cable cable = null!;
    TalkButton button = null!;
    StageObject front = null!;
    SpriteRenderer rack = null!;
    int step;

    protected override IEnumerable<Asset> Needs => [Tower.Sheet, dialogues, practice.Word!, .. Challenges.Needs];

    // Who stands where, back to front.
    protected override void Cast()
    {
        TakeUpClimb();
        Put("Voice", new AudioHandler(dialogues));
        var tower = Put("Tower");
        Tower.Put(tower);
        tower.Add(new BoxCollider { Size = new(16, 26), Offset = new(0, 7) });
        tower.Add(Sparkling(Tap));
        for (var gem = 0; gem < ChallengeManagerRedo.Steps; gem++)
            HangUp(gem);
        Put("Vedud", Vedud.SpeaksAs("Vedud"), Tower.PlaceOf(step)).With(Horns).With(new Toy(Tickle));
        cable = Put("Cable", new Cable(Vedud));
        var camera = Put("Camera", new Camera(), new Vector2(0, step * Tower.Rise)).Object;
        camera.Tag = Camera.MainTag;
        front = new StageObject("Front", camera);
        button = front.Put("Button", new TalkButton(cable));
        front.Put("Board", board);
        board.Tapped = Repeat;
        button.LetGo = AskToHold;
        var place = step > 0 ? Tower.RackPlace : rackAway;
        rack = front.Put("Rack", new SpriteRenderer(Tower.Rack) { Order = Tower.Front - 5 }, place);
        for (var gem = 0; gem < step; gem++)
        {
            threads[gem].Object.Destroy();
            PutInRack(gems[gem]).Object.LocalPosition = new Vector3(PlaceInRack(gem), 0);
            gems[gem].Object.LocalScale = new Vector3(SizeInRack);
        }
    }

    // What happens.
    protected override Story Play()
    {
        Voices.Kept.Clear();
        done.ForEach(KeepWordOf);
        yield return Enter();
        yield return Wait.For(Greet());
        if (IsLessonDue)
            yield return Wait.For(Teach());
        for (; step < ChallengeManagerRedo.Steps; step++)
        {
            yield return Wait.For(AskFor(Challenges.GetChallenge()));
            Report("step_completed");
            yield return Wait.For(Climb());
        }
        VedudWin.Play();
        yield return Wait.All(Vedud.Play("cheer"), Wait.Seconds(1.5f));
        Way.LeadsTo = Ending;
        Finish();
    }

    // On a thread from the step above. The last two hang from the sky.
    void HangUp(int gem)
    {
        var place = Tower.PlaceOf(gem + 1) + overStep;
        gems.Add(Put("Gem", new SpriteRenderer(Tower.Gems[gem]) { Order = Tower.Gem }, place));
        var thread = gem < ChallengeManagerRedo.Steps - 2 ? Tower.Thread : Tower.LongThread;
        threads.Add(Put("Thread", new SpriteRenderer(thread) { Order = Tower.Step - 8 }, place));
    }

    Story Greet()
    {
        if (Mic.IsDeaf)
        {
            Vedud.Wear("woolly");
            yield return Wait.All(Vedud.Play("giggle"), Say(Dialogues.EarMuffs));
        }
        else
        {
            Vedud.Play("hush");
            yield return Mic.StartMicPre();
            Vedud.Play("idle");
        }
        var greeting =
            IsLessonDue && !Mic.IsDeaf ? Dialogues.VedudIntro
            : step > 0 ? Dialogues.ClimbOn
            : Dialogues.HelpToJump;
        yield return Wait.All(Vedud.Play("wave"), Say(greeting));
    }

    Story AskFor(Challenge challenge)
    {
        yield return Wait.All(board.SetChallenge(challenge, Tower.BoardFor(step)), button.Come(step));
        yield return Wait.For(Instruct(challenge));
        // What was just asked is not what it is reminded of first.
        timesReminded += timesReminded % 2;
        yield return Wait.For(Answer(challenge, challenge == practice ? 0 : step + 1));
    }

    /// <summary>The voice that he has just heard comes out of his horns, and up he goes.</summary>
    Story Climb()
    {
        board.MoveUp();
        button.Go();
        var isHeard = Mic.Last.HasVoice;
        if (!isHeard)
            KeepWordOf(Asked!);
        Jump.Play();
        Vedud.Play("leap");
        yield return Wait.Seconds(0.25f);
        if (isHeard)
        {
            VoiceSuccess.Play();
            Voices.Kept.Add(Mic.Last);
            Horns.Pitch = 1.2f;
            Horns.Play(Mic.Last.Clip);
        }
        Camera.Main.MoveYTo((step + 1) * Tower.Rise, 1.1f).Eased(Ease.InOutSine);
        Particles.Burst(ParticleKind.Sparks, Tower.PlaceOf(step));
        yield return Vedud.JumpTo(Tower.PlaceOf(step + 1), 1.5f, 0.8f);
        yield return Wait.For(Collect(gems[step]));
        Horns.Pitch = 1;
    }

    Story Collect(SpriteRenderer gem)
    {
        GemHit.Play();
        if (step == 0)
            UIOut.Play();
        rack.MoveTo(Tower.RackPlace, 0.4f, local: true).Eased(Ease.OutBack);
        yield return gem.MoveBy(new Vector2(0, 0.7f), 0.35f).Eased(Ease.OutBack);
        GemUI.Play();
        threads[step].MoveBy(new Vector2(0, 9), 0.4f).Then(threads[step].Object.Destroy);
        PutInRack(gem).ScaleTo(SizeInRack, 0.5f);
        yield return gem.JumpTo(PlaceInRack(step), 0.8f, 0.5f, local: true);
        gem.PunchScale(0.4f, 0.5f, vibrato: 5);
    }

    SpriteRenderer PutInRack(SpriteRenderer gem)
    {
        gem.Object.SetParent(front);
        gem.Order = Tower.Front - 4;
        return gem;
    }

    static Vector2 PlaceInRack(int gem) => Tower.RackPlace + new Vector2(Tower.GemInRack(gem), 0);

    // Where the child's own voice is not to be had.
    static void KeepWordOf(Challenge answered)
    {
        if (answered.Word?.Item.Audio is { } word)
            Voices.Kept.Add(word);
    }

    void Tickle()
    {
        if (Mic.IsRecording)
            return;
        VedudGiggle.Play();
        Vedud.Play("giggle");
    }
}
