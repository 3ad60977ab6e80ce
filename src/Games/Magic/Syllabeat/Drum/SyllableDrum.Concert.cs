using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

// The end: all words as music.
public sealed partial class SyllableDrum
{
    const int StepsOut = 7;
    const int MostFreeBeats = 32;

    static readonly Vector2 StepOut = new(1.8f, 0);

    // First the child plays all its words, then the band does.
    Story PlayConcert()
    {
        sheet.Write([.. Words]);
        Sounds.Transition3.Play();
        var isMedley = Words.Count > 1;
        tock.Play("cheer");
        Say(isMedley ? Sounds.Concert : Sounds.Jam);
        if (isMedley)
            yield return AskForTaps(DrumAll());
        else
            yield return Wait.For(DrumFreely());
        yield return Guide.Finishes();
        Sounds.BGM.FadeOut(0.6f);
        yield return Wait.Seconds(0.8f);
        foreach (var (word, line) in Words.Zip(sheet.Lines))
        {
            yield return drum.Show(word.Wanted.Image);
            foreach (var (note, syllable) in line.Index())
            {
                drum.Boom();
                tock.Play("strike");
                PlayNote(syllable, note);
                yield return Wait.Seconds(SecondsPerBeat);
            }
            clasher.Play();
            singer.Play();
            // Played in parts, it is read as a whole.
            yield return Wait.All(word.Wanted.Audio.PlayCurriculum().AsDelay(), Wait.Seconds(2 * SecondsPerBeat));
        }
        tock.Play("cheer");
        yield return Say(Sounds.Outro, insteadOf: Moment.Right);
        yield return Wait.For(MarchOff());
    }

    // Tock leads the band out, and the drum rolls after them.
    Story MarchOff()
    {
        Sounds.Ending.Play();
        Guide.Say(Moment.Done);
        Particles.Burst(ParticleKind.Confetti, Bandstand.DrumPlace + new Vector2(3, 3));
        drum.RollOut(StepsOut * SecondsPerBeat);
        for (var step = 0; step < StepsOut; step++)
        {
            (step % 2 == 0 ? clasher : singer).Play();
            yield return Wait.All([.. new IPlaced[] { clasher, singer, tock }.Select(March)]);
        }

        static Beat March(IPlaced player) =>
            player.JumpTo(player.Object.Position.AsVector2() + StepOut, 0.45f, SecondsPerBeat);
    }

    Story DrumAll()
    {
        foreach (var (word, line) in Words.Zip(sheet.Lines))
        {
            drum.Show(word.Wanted.Image);
            foreach (var (note, syllable) in line.Index())
            {
                yield return NextTap();
                TakeTap();
                PlayNote(syllable, note);
                syllable.Land();
                yield return Wait.Seconds(syllable.Part.Audio?.Length ?? 0);
            }
            clasher.Play();
        }
    }

    // A single word has been drummed already. Now each beat is the child's own, and the band joins in.
    Story DrumFreely()
    {
        var beats = 0;
        drum.IsAwaited = true;
        var playing = StartRoutine(JoinIn());
        // That is what it was invited to, and the closing words come when the band leaves.
        Guide.Note(Moment.Done);
        yield return Wait.Any(Wait.Until(() => beats >= MostFreeBeats), Encore.IsOver(drum));
        playing.Stop();
        drum.IsAwaited = false;

        Story JoinIn()
        {
            while (true)
            {
                yield return NextTap();
                TakeTap();
                Sounds.Note.Play();
                drum.Ring(sheet.Lines[0][beats % sheet.Lines[0].Count].Colour);
                (beats++ % 2 == 0 ? clasher : singer).Play();
            }
        }
    }

    void PlayNote(Syllable syllable, int note)
    {
        syllable.Part.Audio.PlayCurriculum();
        Sounds.Note.FromTake(note + 1).Play();
        drum.Ring(syllable.Colour);
        syllable.Hop();
    }
}
