namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>The colours of the letters in one game, each as "#RRGGBB".</summary>
public sealed class ColorCode
{
    public string Game = "";
    public string Theme = "";
    public string BaseColor = "";
    public string AudioHighlightColor = "";
    public string SkillHighlightColor1 = "";
    public string SkillHighlightColor2 = "";
    public string SkillHighlightColor3 = "";
    public string SkillHighlightColor4 = "";
    public string SkillHighlightColor5 = "";
    public string BaseOutlineColor = "";
    public string AudioHighlightOutlineColor = "";
}

/// <summary>The outline that goes with a colour.</summary>
public sealed class ColorOutline
{
    public string Color = "";
    public string Outline = "";
}

public static partial class Data
{
    /// <summary>A colour that children learn by name.</summary>
    public sealed class ColorData
    {
        public string ColorName = "";
        public string Hexcode = "";
        public string AudioName = "";
    }
}
