namespace Corvanta;

/// <summary>Cuts a text into its characters, each an object of its own in the very place where it stood.</summary>
public sealed class TextSplitter : Component
{
    /// <summary>Without one, that of its own object.</summary>
    public TextRenderer Text
    {
        get => field ??= Object.Need<TextRenderer>();
        set;
    }

    /// <summary>Beside the text, under its parent. Each turns and swells about the middle of its box.</summary>
    public List<TextRenderer> Segments { get; } = [];

    public TextRenderer this[int index] => Segments[index];

    /// <summary>The whole text stays switched off afterwards.</summary>
    public List<TextRenderer> SplitText(string? text = null)
    {
        ClearSplitText();
        if (text != null)
            Text.Text = text;
        for (var i = 0; i < Text.Plain.Length; i++)
            Segments.Add(CutOut(i));
        Text.Enabled = false;
        return Segments;
    }

    public void ClearSplitText()
    {
        Segments.ForEach(segment => segment.Object.Destroy());
        Segments.Clear();
    }

    public void AlignWithDash() =>
        Segments.FindAll(segment => segment.Plain == "-").ForEach(dash => dash.Level = Level.CapLine);

    TextRenderer CutOut(int index)
    {
        var (whole, letter) = (Text.Object, Text.Lookalike(Text.Plain[index].ToString()));
        letter.Colour = Text.ColourOf(index);
        letter.Align = Align.Centre;
        letter.Level = Level.Middle;
        letter.Spacing = 0;
        var piece = new StageObject(letter.Plain, whole.Parent)
        {
            Layer = whole.Layer,
            LocalRotation = whole.LocalRotation,
            LocalScale = whole.LocalScale,
        };
        if (piece.Scene != whole.Scene)
            piece.MoveToScene(whole.Scene);
        var middle = Text.Characters[index].Origin - letter.Characters[0].Origin;
        piece.LocalPosition =
            whole.LocalPosition + Vector3.Transform(new Vector3(middle, 0) * whole.LocalScale, whole.LocalRotation);
        return piece.Add(letter);
    }
}
