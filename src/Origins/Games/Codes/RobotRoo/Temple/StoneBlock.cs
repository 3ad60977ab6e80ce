namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A stone with a sign. It says what that is.</summary>
sealed class StoneBlock(int stone, StageObject home) : Block(stone, home)
{
    readonly SpriteRenderer halo = new(BoardParts.Halo);

    public override void Act() => this.PunchScale(0.14f, 0.4f, vibrato: 6);

    /// <summary>Only the picture, to be looked at.</summary>
    public static StageObject Show(int stone, Vector2 place, float size)
    {
        var shown = new StageObject("Stone") { LocalPosition = new Vector3(place, 0), LocalScale = new Vector3(0.01f) };
        shown.Add(new SortingGroup { Order = CodeRow.Held - 2 });
        Draw(shown, stone);
        shown.ScaleTo(size, 0.3f).Eased(Ease.OutBack);
        return shown;
    }

    protected override void PutPicture(StageObject on)
    {
        on.Put("Halo", halo).Object.IsOn = false;
        Draw(on, Number);
    }

    protected override void ShowState() => halo.Object.IsOn = IsRight;

    static void Draw(StageObject on, int stone)
    {
        on.Put("Blank", new SpriteRenderer(TempleParts.Blanks[Stones.ColourOf(stone)]) { Order = 1 });
        on.Put("Sign", new SpriteRenderer(TempleParts.Signs[Stones.SignOf(stone)]) { Order = 2 });
    }
}
