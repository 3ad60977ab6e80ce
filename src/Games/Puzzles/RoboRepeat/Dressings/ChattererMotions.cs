using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Dovodizudud.RoboRepeat;

/// <summary>What all chatterers share.</summary>
static class ChattererMotions
{
    /// <summary>
    /// They talk with their whole bodies, look for a friend that is somebody else, and cannot keep still when it has come.
    /// </summary>
    public const string Common = """
        speak .56s loop
          body.squash  0:1 .14:1.06 .28:.96 .42:1.06 .56:1
          body         0:-3 .28:3 .56:-3
          arms         0:30 .14:62 .28:34 .42:62 .56:30
          eyes         0:happy
          mouth        0:open .14:o .28:open .42:smile

        carried .6s loop
          body         0:-6 .3:6 .6:-6
          arms         0:70 .15:96 .3:70 .45:96 .6:70
          eyes         0:wide
          mouth        0:open

        wonder 1.5s
          body         .2:-7! .7:-7 .9:7! 1.3:7 1.5:0
          face.x       .2:-9 .7:-9 .9:9 1.3:9 1.5:0
          arms         .2:40 1.2:40 1.5:0
          eyes         .1:wide 1.3:open
          mouth        .1:o 1.3:smile

        reach 1.6s
          body.squash  .16:.84 .34:1.12! .56:1.03 .76:1.12 1:1.03 1.6:1
          root.y       .22:0 .36:-26^ .5:0v .66:0 .78:-20^ .9:0v
          arms         .14:-10 .36:120! .56:80 .76:122 .98:84 1.16:110 1.6:0
          eyes         .2:happy 1.5:open
          mouth        .2:open 1.3:smile

        glad 1.6s
          body.squash  .1:.8 .24:1.12^ .44:1 .56:.82 .7:1.12^ .9:1 1.02:.82 1.16:1.12^ 1.36:.84 1.6:1!
          root.y       .16:0 .36:-84^ .56:0v .62:0 .82:-84^ 1.02:0v 1.08:0 1.22:-60^ 1.36:0v
          body         .36:-8 .82:8 1.22:0
          arms         .1:-10 .34:140! .56:80 .8:140! 1.02:80 1.2:140 1.6:0
          eyes         .08:happy 1.5:open
          mouth        .08:open 1.5:smile

        dance 1.04s loop
          body         0:-4 .52:4 1.04:-4
          armL         0:130 .52:50 1.04:130
          armR         0:50 .52:130 1.04:50
          eyes         0:happy
          mouth        0:open

        """;

    /// <summary>What a text is read from.</summary>
    public static Sprite AddCard(this Sheet sheet, string name) =>
        sheet.Add($"card {name}", c => c.Cut(Scallop(0, 0, 66, 16, .03f), Colour.Cream), lift: 4);

    /// <summary>The hole that somebody has left in the paper, with a pale rim.</summary>
    public static Sprite AddOutline(this Sheet sheet, string name, string colour, Action<SKCanvas> draw) =>
        sheet.Add(
            $"outline {name}",
            c => GameParts.Ghost(c, 0, 0, 360, 500, colour, draw, 9, "#FFE9B0"),
            area: new SKRect(-180, -390, 180, 110)
        );
}
