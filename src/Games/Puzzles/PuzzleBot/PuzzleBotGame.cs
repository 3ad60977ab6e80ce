using Sounds = Corvanta.Dovodizudud.PuzzleBot.PuzzlebotAudioDB.NAME;

namespace Corvanta.Dovodizudud.PuzzleBot;

/// <summary>The puzzle alone, without the visit around it.</summary>
[Scene("PuzzleBotGame"), NeedsLesson("PuzzleBot")]
public sealed class PuzzleBotGame : PuzzleGame
{
    const float VisitorSize = 1.05f;

    static readonly Vector2 corner = Board.Centre - new Vector2(1.75f, 2.6f);

    protected override void Cast()
    {
        Put("Bench", Bench);
        Put("Patch", Patch, Onlooker).Sized(OnlookerSize);
    }

    protected override Story Play()
    {
        Sounds.BGM.Play();
        Bench.SlideIn().Complete();
        yield return Enter();
        yield return Wait.For(Solve());
        yield return Wait.For(VisitPicture());
        Finish();
    }

    // Now that it is whole, Patch can jump into it.
    Story VisitPicture()
    {
        var picture = Bench.HandOver();
        Patch.LookAt(Board.Centre);
        yield return Patch.ScaleTo(new Vector2(1.15f, 0.75f) * OnlookerSize, 0.25f).Eased(Ease.OutQuad);
        Sounds.BotHop.Play();
        yield return Patch.JumpTo(corner, 2.6f, 0.8f).With(Patch.ScaleTo(VisitorSize, 0.5f).Eased(Ease.OutBack));
        Sounds.Victory.Play();
        picture.PunchScale(0.08f, 0.7f, vibrato: 4);
        yield return Patch.ScaleYTo(VisitorSize * 0.7f, 0.1f).ThereAndBack();
        Particles.Burst(ParticleKind.Stars, corner + Vector2.UnitY);
        Patch.Play("party");
        picture.ShakeTurn(4, 2.2f, vibrato: 8);
        yield return Patch.Say("puzzleCompleted");
        yield return Encore.IsOver(Patch);
    }
}
