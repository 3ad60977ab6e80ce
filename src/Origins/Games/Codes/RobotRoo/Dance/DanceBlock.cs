namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A little dancer stands on it, and shows the step; without one, it is a number.</summary>
sealed class DanceBlock(int number, StageObject home, Puppet? dancer) : Block(number, home)
{
    const float DancerSize = 0.31f;
    const float DancersFeet = -0.52f;

    static readonly Rgba tried = "#A99BB0";

    readonly SpriteRenderer halo = new(BoardParts.Halo);
    readonly SpriteRenderer tile = new(Outback.Tiles[number % Outback.Tiles.Count]) { Order = 1 };
    readonly Actor? tiny = dancer == null ? null : new(dancer) { Order = 2, HasShadow = false };
    readonly TextRenderer numeral = new($"{number}", 0.95f) { Order = 2, Colour = Colour.Ink };

    public override void Act()
    {
        if (tiny == null)
            numeral.PunchScale(0.3f, 0.6f, vibrato: 5);
        else
            tiny.Play(DanceSteps.Of(Number));
    }

    protected override void PutPicture(StageObject on)
    {
        on.Put("Halo", halo).Object.IsOn = false;
        on.Put("Tile", tile);
        if (tiny == null)
            on.Put("Number", numeral);
        else
            on.Put("Dancer", tiny, new(0, DancersFeet)).Sized(DancerSize).Play(DanceSteps.PoseOf(Number));
    }

    protected override void ShowState()
    {
        halo.Object.IsOn = IsRight;
        tile.Colour = IsWrong ? tried : Rgba.White;
    }
}
