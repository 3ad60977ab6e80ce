using Corvanta.Look.Games.BeetleBots;
using Corvanta.Look.Games.BugDrive;
using Corvanta.Look.Games.CleanBot;
using Corvanta.Look.Games.CloudCount;
using Corvanta.Look.Games.FairyDoor;
using Corvanta.Look.Games.GenieLamp;
using Corvanta.Look.Games.PuzzleBot;
using Corvanta.Look.Games.RoboRepeat;
using Corvanta.Look.Games.RocketZoom;
using Corvanta.Look.Games.ShapeBox;
using Corvanta.Look.Games.SyllableLab;
using Corvanta.Look.Games.TapTheHat;

namespace Corvanta.Look.Games.Themes;

/// <summary>Further states of the game parts.</summary>
public static class ThemePartPictures
{
    /// <summary>Further states of the parts in this folder.</summary>
    [Picture("games/parts")]
    public static void FurtherStates(SKCanvas c)
    {
        Backdrop.Sky(c, "#F3DDB8", "#EFD3A6", 1200, Check("#D9B384", 120, .22f));
        int n = 0;
        void Cell(float s, float dx, float dy, Action f)
        {
            int i = n++;
            float x = 122 + i % 8 * 240;
            float y = 196 + i / 8 * 282;
            At(c, x + dx * 1.16f, y + dy * 1.16f, s * 1.16f, f);
        }
        Cell(
            1,
            0,
            0,
            () =>
            {
                ShapeBoxParts.Gem(c, -54, 10, 44, "square", Colour.Leaf, true);
                ShapeBoxParts.Gem(c, 54, 10, 44, "diamond", Colour.Coral, false, 10);
            }
        );
        Cell(.62f, 0, 60, () => HatParts.Hat(c, 0, 0, 1, 5, Colour.Cream, Colour.Coral, Faces.Mood("happy", "open")));
        Cell(.62f, 0, 60, () => HatParts.Hat(c, 0, 0, 1, 4, Colour.Plum, Colour.Marigold, Faces.Mood("wide", "o")));
        Cell(
            .7f,
            0,
            70,
            () =>
                GameParts.Present(
                    c,
                    0,
                    0,
                    1,
                    Colour.Teal,
                    Colour.Coral,
                    1,
                    () => Sticker(c, "star", 0, -170, 130, 0, 4)
                )
        );
        Cell(.42f, 0, 90, () => ZoomParts.Penguin(c, 0, 0, 1.6f, Faces.Mood("open", "smile"), 0, false));
        Cell(.24f, 0, 90, () => CleaningParts.Lift(c, 0, 0, 1, .5f));
        Cell(.26f, 0, 90, () => DoorParts.HeroDoor(c, 0, 0, 1, "moon", 4, 1));
        Cell(.25f, -14, 80, () => GenieParts.Lamp(c, 0, 0, 1, "", "moon", 3));
        Cell(.6f, 0, 0, () => BugParts.Bug(c, 0, 0, 1, 20, 1, Colour.Marigold, Faces.Mood("happy", "open"), 1));
        Cell(.6f, 0, 0, () => BugParts.Bug(c, 0, 0, 1, -30, 2, Colour.Plum, Faces.Mood("open", "smile")));
        Cell(.6f, 0, 0, () => BugParts.PathTile(c, 0, 0, 1, "m", 0, Colour.Leaf, 3));
        Cell(.3f, 0, 90, () => DoorParts.CastleDoor(c, 0, 0, 200, 300, .8f));
        Cell(.5f, 0, 90, () => DoorParts.Knight(c, 0, 0, .9f, Faces.Mood("happy"), "#A9AFC4", Colour.Plum, 120));
        Cell(
            .7f,
            0,
            0,
            () =>
            {
                for (int i = 0; i < 4; i++)
                    DoorParts.Crest(c, -70 + i % 2 * 140, -64 + i / 2 * 130, .52f, Colour.Teal, Colour.Marigold, i);
            }
        );
        Cell(
            .5f,
            0,
            84,
            () => RepeatParts.Tin(c, 0, 0, 1, "top", Colour.Coral, "10", Faces.Mood("happy", "open"), 130)
        );
        Cell(.5f, 0, 90, () => RepeatParts.Duck(c, 0, 0, 1, "7", Faces.Mood("open", "open"), Colour.Egg, false, 40));
        Cell(.5f, 0, 70, () => BeetleParts.Windsock(c, -70, 10, .8f));
        Cell(
            .6f,
            0,
            70,
            () =>
            {
                PuzzleParts.Slot(c, -60, -60, 52, "triangle", "#EFD3A6", true);
                PuzzleParts.Peg(c, 70, -50, 52, "circle", Colour.Teal);
            }
        );
        Cell(.6f, 0, 80, () => LabParts.Flask(c, 0, 0, 1.2f, Colour.Coral, 1));
        Cell(.5f, 0, 0, () => CloudParts.CountStar(c, 0, 0, 150, "9", true, 9999));
        LampLight(c, 1920, 1200, .3f, .1f, .6f);
    }
}
