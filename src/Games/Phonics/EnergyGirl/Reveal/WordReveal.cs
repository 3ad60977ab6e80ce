using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>The freed word: its letters on a card, sounded out and spoken, and its picture before the sun.</summary>
public sealed partial class WordReveal(VariableSettings settings) : Component
{
    const float Pulse = 1.1f;
    const float LargestLetters = 1.7f;
    const float WidestWord = 5;
    const float PictureSize = 3.7f;

    StageObject card = null!;
    StageObject writing = null!;
    StandardCurriculumData word = null!;

    /// <summary>Its letters, or its two halves.</summary>
    public List<TextRenderer> Pieces { get; private set; } = [];

    public StageObject Picture { get; private set; } = null!;

    /// <summary>A picture in a square of this size, shrunk to nothing.</summary>
    public StageObject Hang(Sprite? picture, float size, Vector2 at, int depth = Depth.Card)
    {
        var hook = new StageObject("Picture", Object) { LocalPosition = new(at, 0), LocalScale = new(0, 0, 1) };
        hook.PutPicture(picture, size, depth);
        return hook;
    }

    public Story Show(StandardCurriculumData freed)
    {
        word = freed;
        var inHalves = GameSettings.Curriculum == Curriculums.Blends;
        Picture = Hang(word.Image, PictureSize, Places.Sun);
        card = Object.Put("Card", new SpriteRenderer(Evening.Card) { Order = Depth.Card }, Places.Sun).Sized(0).Object;
        writing = new StageObject("Writing", card);
        Pieces = inHalves ? WriteHalves() : Write(word.Text).Object.Add(new TextSplitter()).SplitText();

        card.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        Pieces.Ripple(after: 0.9f);
        yield return Wait.Seconds(2);
        yield return Wait.For(inHalves ? JoinHalves() : SoundOut());
    }

    /// <summary>Card and picture are pulled up out of sight.</summary>
    public void Hoist()
    {
        Sounds.SFX_Swipe.Play();
        foreach (var thing in Object.Children)
            thing
                .MoveBy(new Vector2(0, -0.3f), 0.25f)
                .Eased(Ease.OutQuad)
                .Then(thing.MoveBy(new Vector2(0, 12), 0.75f).Eased(Ease.InCubic))
                .Then(thing.Destroy);
    }

    Story SoundOut()
    {
        var first = 0;
        foreach (var phoneme in word.Phonemes)
        {
            var letters = Pieces.Skip(first).Take(phoneme.Text.Length).ToList();
            first += phoneme.Text.Length;
            letters.ForEach(letter => Light(letter, true));
            yield return Wait.Seconds(phoneme.Audio.PlayCurriculum());
            letters.ForEach(letter => Light(letter, false));
            yield return Wait.Seconds(settings.DelayBetweenCurriculumAudio_Victory);
        }
        Sounds.SFX_GenericFanfare.Play();
        yield return GrowPicture();
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(SayWhole(settings.Highlight));
    }

    Story SayWhole(Action<TextRenderer, bool, float> colour)
    {
        Swell(true);
        yield return Wait.Seconds(word.Audio.PlayCurriculum());
        Swell(false);
        yield return Wait.Seconds(0.5f);

        void Swell(bool isSpoken)
        {
            Picture.ScaleTo(isSpoken ? Pulse : 1, 0.2f);
            writing.ScaleTo(isSpoken ? Pulse : 1, 0.2f);
            Pieces.ForEach(piece => colour(piece, isSpoken, 0.2f));
        }
    }

    Tween GrowPicture()
    {
        card.MoveTo(Places.Card, 0.3f);
        Particles.Burst(ParticleKind.Stars, Places.Sun);
        return Picture.ScaleTo(1, 0.3f).Eased(Ease.OutBack);
    }

    void Light(TextRenderer letter, bool isSpoken)
    {
        letter.ScaleTo(isSpoken ? Pulse : 1, 0.2f);
        settings.Highlight(letter, isSpoken);
    }

    TextRenderer Write(string letters)
    {
        var text = new TextRenderer(word.Text, LargestLetters)
        {
            Order = Depth.Word,
            Colour = settings.TextNormalColor,
            OutlineColour = settings.StrokeNormalColor,
            OutlineWidth = 0.03f,
        };
        writing.Put(letters, text).Size *= Math.Min(1, WidestWord / text.Width);
        text.Text = letters;
        return text;
    }
}
