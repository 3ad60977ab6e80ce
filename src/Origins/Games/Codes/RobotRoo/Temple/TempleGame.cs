using Sounds = Corvanta.Games.Codes.RobotRoo.RRMayanAudioDB;

namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// The doors of a temple show a code of stones. The child puts the same ones in, and each does what is carved on it: the
/// right ones for the door, and the others all over its keeper.
/// </summary>
[Scene("ZoraZovezOdu_Mayan")]
[Habits(Habit.TellsMore)]
public sealed partial class TempleGame() : CodeGame("RobotRooMayan", new AudioDB<Sounds>())
{
    const float QuetzalSize = 1.16f;
    const float SecondsThroughDoor = 1.6f;
    const float SizeOfShortRow = 1.2f;
    const float LampWidth = 11;

    static readonly Vector2 sky = new(3, 7);

    static readonly Vector2 outOfSight = new(6, 0);

    readonly Actor quetzal = new(Quetzal.Front) { Order = 46 };
    readonly SpriteRenderer branch = new(TempleParts.Branch) { Order = 40 };
    readonly DarkBackground dark = new(order: 30);
    readonly List<SpriteRenderer> thicket = [];
    Temple temple = null!;
    TempleRow row = null!;

    protected override IEnumerable<Asset> Needs =>
        [
            TempleParts.Sheet,
            PartyParts.Sheet,
            BoardParts.Sheet,
            Quetzal.Front,
            .. Names.Entries.Select(ClipOf),
            surprises,
            .. PellixNeeds,
        ];

    // Who stands where, back to front.
    protected override void Cast()
    {
        PutPellixLines();
        temple = Put("Temple", new Temple(Answered, Sparkling(Sounds.Tap)), TempleParts.DoorMiddle);
        Put("Dark", dark);
        Put("Branch", branch, TempleParts.Corner + outOfSight);
        Put("Quetzal", quetzal.SpeaksAs("Quetzal"), TempleParts.Perch + sky)
            .Sized(QuetzalSize)
            .With(new Toy(AskQuetzal))
            .With(Cue.Hint().While(() => IsShowing));
        foreach (var side in (int[])[0, 1])
            thicket.Add(
                Put(
                    "Thicket",
                    new SpriteRenderer(TempleParts.Thicket) { Order = 100, FlipX = side == 1 },
                    Screen.Spot(side * Screen.Width, Screen.Height)
                )
            );
    }

    protected override void PlayMusic() => Sounds.BGM.Play();

    private protected override IReadOnlyList<CodeQuestion> Invent() =>
        RRMexCurriculumModel.GetQuestions(DataSystemUtility.LoadGameData(OpenedAs).CurrentGrade);

    /// <summary>For a child's first visit.</summary>
    protected override Story Introduce()
    {
        yield return ShowFuePellix(PellixLines.Dialogue_PellixTemple);
    }

    private protected override Story Present(CodeQuestion question)
    {
        var isNew = IsFirstVisit && thicket.Count > 0;
        // The keeper himself tells of the last door.
        Guide.Note(Moment.Right);
        yield return Wait.For(thicket.Count > 0 ? RevealTemple() : FlyIn());
        yield return Say(isNew ? Sounds.RRMayan_Intro : ChallengeOf(question.Number));
        Sounds.Sunbeam.Play();
        Particles.Burst(ParticleKind.Stars, TempleParts.Crest);
        Row = row = Put("Bolt", new TempleRow(question), TempleParts.Row);
        row.Raise(seconds: 0);
        row.BlockTouched = Try;
        row.PlaceTouched = AskPlace;
        row.Strayed = OnStrayed;
        row.Laid = block =>
        {
            Sounds.Lockin.Play();
            // It was laid for the child, and the performance leaves it out.
            if (block.IsRight)
                Release(block.Place!);
        };
        row.Sized(question.Code.Count > 4 ? 1 : SizeOfShortRow);
        foreach (var place in row.Places.Where(static place => place.Block is { IsRight: true }))
            Release(place);
        if (isNew)
            yield return Say(Sounds.RRMayan_PlayCode);
        if (!IsKnown)
            yield return ShowAgain();
        Sounds.UIDown.Play();
        yield return row.Lower();
    }

    private protected override Story Rejoice(CodeQuestion question)
    {
        var gladness = BeGlad();
        Sounds.Complete.Play();
        quetzal.Play("cheer");
        foreach (var thing in freed)
            thing.JumpUp(0.8f, 0.5f);
        yield return Wait.Seconds(0.7f);
        yield return Wait.For(PlayWithFreed(question));
        row.MoveBy(new Vector2(0, 11), 0.7f).Eased(Ease.InBack).Then(row.Object.Destroy);
        yield return Wait.Seconds(0.4f);

        var next = Put(
            "Temple",
            new Temple(IsLast(question) ? TempleParts.Doors : question.Number, Sparkling(Sounds.Tap))
        );
        next.WaitInDoor();
        Sounds.DoorOpen.Play();
        yield return temple.Open(1.1f);
        yield return gladness;
        Sounds.QuetzelFlyUp.Play();
        quetzal.Play("fly-in");
        branch.MoveBy(outOfSight, 0.8f).Eased(Ease.InQuad);
        if (IsLast(question))
            quetzal.ScaleTo(MayanEnding.KeeperSize, SecondsThroughDoor);
        quetzal
            .MoveTo(IsLast(question) ? MayanEnding.Keeper : TempleParts.Perch + sky, SecondsThroughDoor)
            .Eased(Ease.InOutSine);
        Sounds.CloudPart.Play();
        temple.PassBy(SecondsThroughDoor);
        yield return next.ComeNear(SecondsThroughDoor);
        temple = next;
    }

    protected override void AnnounceAgain() => Say(Sounds.RRMayan_Again, insteadOf: Moment.Help);

    // The party is a scene of its own. It begins with the very picture with which this one ends, so that nothing comes
    // between.
    protected override Story Celebrate()
    {
        Guide.IsHeldBack = true;
        var party = Scenes.LoadInBackground(MayanEnding.SceneName, hold: true);
        Sounds.StatueReveal.Play();
        quetzal.Play("dance");
        Particles.Burst(ParticleKind.Confetti, MayanEnding.Keeper);
        yield return Say(Sounds.RRMayan_Outro1, insteadOf: Moment.Right);
        Sounds.QuetzelCelebrate.Play();
        Sounds.BGM.FadeOut(0.6f);
        yield return Wait.Seconds(0.6f);
        yield return Wait.Until(() => party.IsReady || party.IsOver);
        Object.Add(Cue.End());
        yield return Wait.Frame;
        yield return party.Activate();
    }

    static Sounds ChallengeOf(int door) =>
        door switch
        {
            1 => Sounds.QBird_Challenge01,
            2 => Sounds.QBird_Challenge02,
            _ => Sounds.QBird_Challenge03,
        };

    bool IsLast(CodeQuestion question) => question == Agenda[^1];

    Story RevealTemple()
    {
        Sounds.TempleIntro.Play();
        foreach (var (side, leaves) in thicket.Index())
            leaves
                .MoveBy(new Vector2(side == 0 ? -12 : 12, -2), 1.3f)
                .Eased(Ease.InOutSine)
                .After(0.3f)
                .Then(leaves.Object.Destroy);
        thicket.Clear();
        yield return Wait.Seconds(0.8f);
        yield return Wait.For(FlyIn());
    }

    Story FlyIn()
    {
        Sounds.Quetzelin.Play();
        branch.MoveBy(-outOfSight, 0.8f).Eased(Ease.OutQuad);
        quetzal.Play("fly-in");
        yield return quetzal.MoveTo(TempleParts.Perch, 0.9f).Eased(Ease.OutQuad);
        quetzal.Play("idle");
        quetzal.Gaze = new Vector2(-1, -0.2f);
    }
}
