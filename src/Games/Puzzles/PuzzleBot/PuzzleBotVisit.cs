using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>A visit to Patch, whose pieces have fallen out: from the tap on its little door to its thanks.</summary>
[Scene("PuzzleBot"), NeedsLesson]
public sealed class PuzzleBotVisit : PuzzleGame
{
    const string ChestIsOpen = "Chest";

    static readonly Vector2 wings = Screen.Spot(-380, 1080);
    static readonly Vector2 besideTheChest = Screen.Spot(640, 1080);
    static readonly Vector2 besideTheOther = Screen.Spot(870, 350);
    static readonly Vector2 inFront = Screen.Spot(960, 1130);

    readonly Chest chest = new();
    Patch little = null!;
    PuzzleSettings portrait = null!;
    Task<PuzzlePaper>? portraitPaper;
    readonly Tappable elsewhere = new()
    {
        Role = CueRole.Exit,
        Tapped = { () => Particles.Burst(ParticleKind.Sparks, Input.InWorld) },
    };

    protected override void Cast()
    {
        Put("Room", new SpriteRenderer(BenchPictures.Room), Screen.Spot(0, 0)).With(elsewhere);
        Put("Chest", chest, Screen.Spot(1260, 1080));
        Put("Bench", Bench);
        Put("Patch", Patch, wings).Sized(2.6f);
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        if (HasDone(ChestIsOpen))
            SetOut();
        yield return Enter();
        if (!HasDone(ChestIsOpen))
            yield return Wait.For(AskForHelp());
        if (Back.IsLeaving)
            yield break;
        yield return Wait.For(Solve());
        yield return Wait.All(
            chest.PutOn(Bench.HandOver()),
            Bench.SlideOut(),
            Patch.JumpTo(besideTheChest, 1.6f, 0.8f),
            Patch.ScaleTo(2.6f, 0.8f)
        );
        Patch.Play("idle");
        Sounds.Victory.Play();
        yield return chest.Shut();
        Patch.Play("party");
        Particles.Burst(ParticleKind.Confetti, Screen.Spot(960, 500));
        yield return Patch.Say("puzzleCompleted");
        yield return Wait.For(LetOutLittleOne());
        yield return Wait.For(MendPortrait());
        Finish();
    }

    // As the child has left it.
    void SetOut()
    {
        elsewhere.Role = CueRole.Toy;
        chest.Spring();
        Bench.SlideIn().Complete();
        Patch.Sized(OnlookerSize).Object.Position = new Vector3(Onlooker, 0);
    }

    Story AskForHelp()
    {
        yield return Patch.JumpTo(besideTheChest, 1.6f, 1.2f, hops: 3);
        Patch.Play("muddled");
        chest.Rattle();
        yield return Patch.Say("tapOnPuzzlebot");

        // Patch itself asks; whoever would rather not help taps something else.
        Guide.IsHeldBack = true;
        var isLeft = false;
        elsewhere.Tapped.Add(() => isLeft = true);
        yield return Offer(Wait.Any(chest.Tap(), Wait.Until(() => isLeft)), CallAgain);
        Guide.IsHeldBack = false;
        elsewhere.Role = CueRole.Toy;
        if (isLeft)
        {
            yield return Patch.Say("puzzleNotCompleted");
            Back.OnBackToMissionArea();
            yield break;
        }

        Note(ChestIsOpen);
        yield return Wait.All(chest.Open(), Patch.Say("tapOnMotherboard"));
        yield return Wait.All(Bench.SlideIn(), Patch.JumpTo(Onlooker, 1.2f, 0.9f), Patch.ScaleTo(OnlookerSize, 0.9f));
    }

    // The little one has a picture, too. It is cut in the other way, and nobody keeps count.
    protected override void Learn(Lesson lesson)
    {
        base.Learn(lesson);
        portrait =
            lesson.Game.Competency == "Jigsaw"
                ? new(Blank.Loose(Blank.Draw(shapes: 3, different: 3))) { IsPunched = true }
                : new(Blank.Jigsaw(pieces: 4));
        portraitPaper = Workers.Run(() => PuzzlePaper.Cut(BenchPictures.Portrait(), portrait));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (portraitPaper != null)
            Discard(portraitPaper).Forget();
    }

    // Something still rattles in there.
    Story LetOutLittleOne()
    {
        chest.Rattle();
        Patch.Play("surprise");
        Patch.LookAt(chest.Object.Position.AsVector2() + Vector2.UnitY);
        yield return Wait.Seconds(0.9f);
        chest.Spring();
        Sounds.BotHop.Play();
        little = Put("Little Patch", new Patch(), chest.Object.Position.AsVector2() + Vector2.UnitY).Sized(0.3f);
        yield return little.JumpTo(inFront, 3.4f, 0.9f).With(little.ScaleTo(1.15f, 0.6f).Eased(Ease.OutBack));
        yield return little.ScaleYTo(0.8f, 0.1f).ThereAndBack();
        Particles.Burst(ParticleKind.Hearts, inFront + 2 * Vector2.UnitY);
        Patch.Play("party");
        little.Play("party");
        yield return Wait.Seconds(2.2f);
    }

    Story MendPortrait()
    {
        yield return Wait.For(portraitPaper!);
        yield return Patch.Say("littlePicture");
        Bench = Put("Little bench", new Workbench(new ScrollingTray()));
        yield return Wait.All(Bench.SlideIn(), little.JumpTo(Onlooker, 1.2f, 0.9f), Patch.JumpTo(wings, 1.2f, 0.9f));
        little.Play("idle");
        yield return Wait.For(Spread(portraitPaper!.Result, portrait));
        // It is a present: who has had enough of it is led on.
        yield return LeaveToChild(Wait.Until(() => Board.IsDone), Pulse, ShowOne);
        Bench.GoHome();
        yield return Wait.Until(() => Board.IsDone);
        yield return Wait.For(Bench.MakeWhole());
        var picture = Bench.HandOver();
        yield return Wait.All(
            Bench.SlideOut(),
            Patch.JumpTo(besideTheChest, 1.6f, 0.8f),
            little.JumpTo(inFront, 1.6f, 0.8f),
            picture.MoveTo(besideTheOther, 0.8f),
            picture.ScaleTo(0.4f, 0.8f)
        );
        Sounds.Victory.Play();
        Particles.Burst(ParticleKind.Hearts, inFront + 2 * Vector2.UnitY);
        Patch.Play("party");
        yield return little.Play("party");
    }

    Beat CallAgain()
    {
        chest.Rattle();
        Patch.Say("tapOnPuzzlebot");
        return Hand.Tap(chest);
    }
}
