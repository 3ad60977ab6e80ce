namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>A block with a note's colour and sign. It rings when it is touched.</summary>
sealed class SongBlock(int note, StageObject home) : Block(note, home)
{
    readonly SpriteRenderer halo = new(BoardParts.Halo);

    // Whoever strikes the bar beside its tile means the note, too.
    protected override float HeightAtHome => Savanna.HeightOfBar(Number);

    public override void Act() => this.PunchScale(0.16f, 0.4f, vibrato: 6);

    protected override void PutPicture(StageObject on)
    {
        on.Put("Halo", halo).Sized(0.94f).Object.IsOn = false;
        on.Put("Tile", new SpriteRenderer(Savanna.Tiles[Number]) { Order = 1 });
    }

    protected override void ShowState() => halo.Object.IsOn = IsRight;
}
