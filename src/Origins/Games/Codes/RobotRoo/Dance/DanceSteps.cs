/*
 * Turns the number of a step into the names under which its motions are played, and holds the
 * script of those motions. Of looks up the plain name, and PoseOf and MishapOf add an ending to
 * it. Hoppers and RollingRobot each put a script of their own in front of Motions and hand both as
 * one to their puppets, so a change here moves animals and robots alike. The script may name parts
 * that only one of them has: Kick swings legR on a hopper and slides the wheel of a robot.
 */
namespace Corvanta.Games.Codes.RobotRoo;

/// <summary>
/// The steps of the dance, which animals and robots do alike, and as which a block shows them. The number of a block is its
/// step. The robot overdoes a step that is out of place, each in its own way.
/// </summary>
static class DanceSteps
{
    /// <summary>In time with the music: two beats.</summary>
    public const float Seconds = 1;

    /// <summary>What comes of a step that was out of place.</summary>
    public const float MishapSeconds = 1.5f;

    /// <summary>
    /// The order is the number, so a name put in the middle renumbers those after it. Each name has
    /// to match three headings letter for letter: its step and its pose in Motions, and its mishap
    /// in the script of RollingRobot. Kick, for example, needs Kick, Kick-pose and Kick-mishap, so
    /// a new step takes a name here and all three motions.
    /// </summary>
    static readonly string[] names = ["Reach", "StarJump", "Clap", "Airplane", "Kick", "Bow", "Headstand", "Hoop"];

    /// <summary>
    /// The remainder lets numbers run on past the list: with eight names, 8 gives Reach again and
    /// 11 gives 11 % 8 = 3, Airplane. Numbers have to be zero or more, for in C# the remainder of
    /// -1 is -1, and the array throws on it.
    /// </summary>
    public static string Of(int number) => names[number % names.Length];

    /// <summary>As it stands on its block.</summary>
    public static string PoseOf(int number) => $"{Of(number)}-pose";

    /// <summary>
    /// Number 5 gives Bow-mishap. Only the robots' script has motions by these names, each 1.5
    /// seconds long as MishapSeconds says; the hoppers know just the steps, the poses and their own
    /// laugh, say and bound.
    /// </summary>
    public static string MishapOf(int number) => $"{Of(number)}-mishap";

    /// <summary>0.98 seconds, so that nobody is late for the next one.</summary>
    public const string Motions = """
        Reach .98s
          body.squash  .1:.86 .28:1.1! .7:1.08 .98:1
          root.y       .1:0 .28:-34^ .72:-28 .9:0v
          arms         .1:-14 .3:124! .75:118 .98:0
          eyes         .2:happy .9:open
          mouth        .2:open .9:smile
        StarJump .98s
          body.squash  .12:.76 .26:1.1^ .5:1 .76:.8 .98:1
          root.y       .16:0 .42:-130^ .72:0v
          arms         .12:-14 .34:92! .62:84 .84:0
          legs         .16:0 .34:38 .6:34 .74:0
          legs.x       .16:0 .34:-34 .6:-30 .74:0
          legs.y       .16:0 .34:-20 .6:-18 .74:0
          tail         .34:-34 .8:0
          eyes         .2:happy .9:open
          mouth        .2:open .9:smile
        Clap .98s
          arms         .1:44 .22:-70! .36:34 .5:-70! .64:34 .78:-70! .98:0
          body.squash  .1:1.04 .22:.95 .36:1.04 .5:.95 .64:1.04 .78:.95 .98:1
          head         .22:8 .5:-8 .78:8 .98:0
          eyes         .1:happy .9:open
          mouth        .1:open .9:smile
        Airplane .98s
          body         .2:-20! .42:-20 .68:18 .86:16 .98:0
          arms         .16:62! .84:62 .98:0
          head         .2:8 .42:8 .68:-8 .98:0
          tail         .2:10 .68:-10 .98:0
          mouth        .1:open .9:smile
        Kick .98s
          body         .12:8 .32:-16! .62:-14 .86:0
          legR         .12:-10 .32:86! .62:80 .86:0
          legR.x       .12:0 .32:-66 .62:-62 .86:0
          legR.y       .12:0 .32:-92 .62:-86 .86:0
          wheel.x      .12:-14 .32:70! .62:62 .86:0
          armL         .3:84! .7:80 .98:0
          armR         .3:10 .98:0
          tail         .3:20 .98:0
          eyes         .3:happy .9:open
          mouth        .3:open .9:smile
        Bow .98s
          body         .26:34! .7:33 .98:0
          head         .26:18 .7:18 .98:0
          earL         .3:14 .75:14 .98:0
          earR         .3:14 .75:14 .98:0
          armL         .26:40 .7:40 .98:0
          armR         .26:-26 .7:-26 .98:0
          eyes         .2:shut .8:open
        Headstand .98s
          root         .1:0 .34:180 .7:180 .94:0
          root.y       .1:0 .34:-404 .7:-404 .94:0
          arms         .3:108 .74:108 .94:0
          legs         .34:22 .5:-8 .64:22 .8:0
          earL         .34:-14 .8:0
          earR         .34:-14 .8:0
          eyes         .3:wide .8:open
          mouth        .3:o .8:smile
        Hoop .98s
          hoop         0:hoop .94:none
          loop         0:hoop .94:none
          body         0:-9 .24:9 .48:-9 .72:9 .98:0
          hoop.y       0:0 .24:-16 .48:0 .72:-16 .98:0
          loop.y       0:0 .24:-16 .48:0 .72:-16 .98:0
          arms         .1:62! .86:62 .98:0
          head         0:9 .24:-9 .48:9 .72:-9 .98:0
          eyes         0:happy .9:open
          mouth        0:open .9:smile
        Reach-pose 1s loop
          arms         0:112
          eyes         0:happy
        StarJump-pose 1s loop
          root.y       0:-40
          arms         0:88
          legs         0:38
          legs.x       0:-34
          legs.y       0:-20
          tail         0:-34
          eyes         0:happy
        Clap-pose 1s loop
          arms         0:-74
          head         0:9
        Airplane-pose 1s loop
          body         0:-20
          arms         0:62
          head         0:8
        Kick-pose 1s loop
          body         0:-16
          legR         0:86
          legR.x       0:-66
          legR.y       0:-92
          armL         0:84
          armR         0:10
        Bow-pose 1s loop
          body         0:34
          head         0:18
          earL         0:14
          earR         0:14
          armL         0:40
          armR         0:-26
        Headstand-pose 1s loop
          root         0:180
          root.y       0:-404
          arms         0:108
          legs         0:22
        Hoop-pose 1s loop
          hoop         0:hoop
          loop         0:hoop
          body         0:7
          arms         0:62
          head         0:-9
        """;
}
