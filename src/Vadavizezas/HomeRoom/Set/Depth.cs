namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The sorting orders of the room, back to front.</summary>
public static class Depth
{
    public const int Wall = 0;
    public const int View = 2;
    public const int Curtains = 10;
    public const int Features = 20;
    public const int Door = 30;
    public const int Rug = 40;
    public const int BehindTheTable = 45;
    public const int Table = 50;
    public const int Robin = 55;
    public const int Floor = 60;
    public const int Frame = 100;
    public const int CloseUp = 200;
    public const int Buttons = MiniGame.ButtonsOrder;
}
