using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

/// <summary>Each part of a word is a beat on the drum. In the end the band plays the words as music.</summary>
[Scene("Syllable Drum"), NeedsLesson]
public sealed partial class SyllableDrum() : BeatGame("Drum", Colour.Coral)
{
    const float Flight = 0.4f;
    const float SecondsPerBeat = 0.56f;

    readonly Drum drum = new();
    readonly Actor tock = new(Tock.Front);
    readonly BandBot singer = new(new Actor(Bots.Front).Wear("teal party"), hasCymbals: false);
    readonly BandBot clasher = new(new Actor(Bots.Front).Wear("marigold sailor"), hasCymbals: true);
    readonly MusicSheet sheet = new();

    private protected override CentralObject Central => drum;

    protected override IEnumerable<Asset> Needs => [Bandstand.Paper, Tock.Front, Bots.Front];

    protected override void Cast()
    {
        Put("Scenery", new SpriteRenderer(Bandstand.Scenery), Bandstand.Corner).With(Sparkling(Sounds.Tap));
        foreach (var place in Bandstand.NotePlaces)
            Put("Note", new SpriteRenderer(Bandstand.Note), place)
                .With(new Toy(() => Sounds.Note.Play()) { Swings = true });
        Put("Sheet", sheet, Bandstand.SheetPlace + new Vector2(0, 6));
        Put("Drum", drum, Bandstand.DrumPlace - new Vector2(Bandstand.RollingWay, 0));
        Put("Singer", singer, Bandstand.FirstBot).Sized(1.3f);
        Put("Clasher", clasher, Bandstand.SecondBot).Sized(1.35f);
        Put("Tock", tock.SpeaksAs("Tock"), Bandstand.TockPlace);
        drum.Struck += () => tock.Play("strike");
        sheet.Touched += drum.Jiggle;
    }

    protected override Story Play()
    {
        sheet.Colours = Lesson.Colours;
        Sounds.BGM.Play();
        yield return Enter();
        yield return drum.RollIn();

        foreach (var (number, word) in WordsDue)
        {
            sheet.Write(word);
            yield return Wait.All(sheet.Hang(isDown: true), drum.Show(word.Wanted.Image));
            Begin(number, Present(number, word));
            yield return AskForTaps(Drum(sheet.Lines[0]));
            yield return Wait.For(Celebrate(word));
            yield return Wait.For(WipeOff());
        }

        yield return Wait.For(PlayConcert());
        Finish(isStageEmpty: true);
    }

    Story Present(int number, Question word)
    {
        yield return Introduce(number);
        yield return word.Wanted.Audio.PlayCurriculum().AsDelay();
    }

    Story Drum(IReadOnlyList<Syllable> word)
    {
        foreach (var (i, syllable) in word.Index())
        {
            if (HasCounted(i))
            {
                syllable.Land();
                continue;
            }
            yield return NextTap();
            CountTap(i, word.Count);
            var length = syllable.Part.Audio.PlayCurriculum();
            drum.Ring(syllable.Colour);
            yield return Wait.All(syllable.FlyFrom(drum.Middle, Flight), Wait.Seconds(length));
        }
    }

    Story Celebrate(Question word)
    {
        Sounds.HarpWin.Play();
        Particles.Burst(ParticleKind.Confetti, sheet.Object.Position.AsVector2());
        foreach (var syllable in sheet.Lines[0])
            syllable.Hop();
        yield return word.Wanted.Audio.PlayCurriculum().AsDelay();
        yield return Wait.Seconds(0.4f);
    }

    Story WipeOff()
    {
        yield return tock.JumpTo(Bandstand.SheetPlace + new Vector2(-2.4f, -3), 1.5f, 0.45f);
        Sounds.WipeOff.Play();
        tock.Play("sweep");
        sheet.LetGo();
        yield return tock.JumpTo(Bandstand.SheetPlace + new Vector2(1.6f, -3), 0.4f, 0.4f);
        yield return Wait.All(tock.JumpTo(Bandstand.TockPlace, 1.5f, 0.5f), drum.Show(null));
    }
}
