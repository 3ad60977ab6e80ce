using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

// How a word leaves the stage, and how the choir takes its bow.
public sealed partial class FrogChoirManager
{
    internal const float SlideSeconds = 2;

    const float BowSeconds = 3.5f;
    const float CurtsySeconds = 1.4f;

    static readonly ParticleKind confetti = ParticleKind.Confetti with { Speed = (4, 15), Direction = (30, 150) };

    /// <summary>The show is over, and each singer sings its part for whoever taps it.</summary>
    internal bool TakesRequests { get; private set; }

    /// <summary>The words that are finished.</summary>
    internal IEnumerable<WordData> Sung => Songbook.Words.Take(verse);

    public static void FadeOutBGM(float seconds = 1) => Sounds.BGM.FadeOut(seconds);

    public void EndGame() => Finish();

    internal Story HandleTransition()
    {
        Choir.SetState(SealState.SealTransition);
        Sounds.SealCheer.Play();
        yield return Wait.For(Dressing.Rejoice(Choir));
        Sounds.Transition.Play();
        Choir.Blocks.ForEach(block => block.Lean(90));
        yield return Choir.MoveXTo(-0.5f, 0.3f).Eased(Ease.OutSine);
        yield return Choir.MoveXTo(Places.Away, SlideSeconds).Eased(Ease.InSine);
    }

    internal Story TakeABow(bool stepForward = true)
    {
        if (stepForward)
            Choir.StepForward();
        Sounds.Cheer.Play();
        FadeOutBGM(BowSeconds);
        return Celebrate(BowSeconds);
    }

    /// <summary>They dance, and bow.</summary>
    internal Story Celebrate(float seconds)
    {
        var end = Wait.Seconds(seconds - CurtsySeconds);
        TakesRequests = true;
        Guide.Say(Moment.Done);
        Choir.SetState(SealState.SealEnding2);
        loose.ForEach(spring => spring.Nudge());
        if (Songbook.IsBlending)
        {
            Presenter.Return();
            Presenter.Board.Add(new Tappable()).Tapped.Add(SayWord);
        }
        for (var turn = 0; !end.IsOver; turn++)
        {
            if (turn < Choir.Blocks.Count)
                Sounds.Burst.Play();
            if (turn % 4 == 0)
                conductor.Play("cheer");
            var kind = turn % 8 < Choir.Blocks.Count ? confetti : ParticleKind.Stars;
            var singer = Choir.Blocks[turn % Choir.Blocks.Count].Seal.Actor;
            Particles.Burst(kind, singer.PlaceOf("eyes") + Vector2.UnitY);
            yield return Wait.Any(end, Wait.Seconds(Tune.SecondsPerBeat));
        }
        conductor.Play("wave");
        Choir.SetState(SealState.SealIdle);
        Choir.Blocks.ForEach(block => block.Seal.Actor.Play("bow"));
        yield return Wait.Seconds(CurtsySeconds);

        void SayWord()
        {
            Presenter.Focus();
            Choir.Word.wordAudio.PlayCurriculum();
        }
    }
}
