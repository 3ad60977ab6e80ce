/*
 * Shows a word whose letters can be tinted, outlined and swollen one at a time. SetWord has to run
 * before any lighting, since it finds the letters of the sound and splits the text into the
 * segments that Light works on. It leaves the card flat, and the door's own scale tweens bring it
 * up.
 */
namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>The word on its card, letter by letter.</summary>
sealed class WordCard(Configuration tuning) : Component
{
    readonly TextRenderer text = Lettering.In(new Vector2(2.7f, 1.6f), 0.86f, DrawOrder.DoorLetter + 2);
    readonly TextSplitter word = new();
    Rgba[] usual = [];
    (int Start, int Length) sound;

    /// <summary>Where the letters that carry a sound first stand in a word, in any case. It may have none.</summary>
    public static (int Start, int Length) SkillLetters(string word, string sound) =>
        word.IndexOf(sound, StringComparison.OrdinalIgnoreCase) is >= 0 and var start ? (start, sound.Length) : default;

    /// <summary>It stays out of sight until it grows.</summary>
    public void SetWord(StandardCurriculumData entry, string letter, Rgba skillColour)
    {
        Object.LocalScale = Vector3.One;
        sound = SkillLetters(entry.Text, letter);
        text.Text = entry.IsColored ? entry.ColoredText : entry.Text;
        (text.Colour, text.Enabled) = (tuning.TextNormalColor, true);
        if (!entry.IsColored)
            text.Tint(sound.Start, sound.Length, skillColour);
        // Read after the tint, so that Light puts back the skill colour too and not just the
        // normal one.
        usual = [.. word.SplitText().Select(segment => segment.Colour)];
        word.AlignWithDash();
        Object.LocalScale = Vector3.UnitZ;
    }

    public void LightSound(bool isLit) => Light(sound.Start, sound.Length, isLit);

    public void LightWord(bool isLit) => Light(0, usual.Length, isLit);

    public void Ripple(float after) => word.Segments.Ripple(after);

    protected override void OnCreated()
    {
        Object.Add(new SpriteRenderer(CommonPaper.Card) { Order = DrawOrder.DoorLetter + 1 });
        Object.Put("Word", text).With(word);
    }

    /// <summary>
    /// For "fish" and "sh" the range is (2, 2), so segments 2 and 3 change; an absent sound has
    /// length 0 and the loop does nothing.
    /// </summary>
    void Light(int start, int length, bool isLit)
    {
        for (var i = start; i < start + length; i++)
        {
            word[i].TintTo(isLit ? tuning.TextHighlightColor : usual[i], 0.2f);
            word[i].TintOutlineTo(isLit ? tuning.StrokeHighlightColor : tuning.StrokeNormalColor, 0.2f);
            word[i].ScaleTo(isLit ? 1.1f : 1, 0.2f);
        }
    }
}
