namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>Back to front: on the stage, and within one door.</summary>
static class DrawOrder
{
    public const int Background = 0;
    public const int BackgroundPattern = 1;
    public const int DoorInside = 5;
    public const int DoorObject = 6;
    public const int DoorWord = 8;
    public const int DoorCover = 10;
    public const int DoorLetter = 11;
    public const int Onlookers = 12;
    public const int Dark = 15;
    public const int InTheLight = 25;
    public const int Frame = 40;
}
