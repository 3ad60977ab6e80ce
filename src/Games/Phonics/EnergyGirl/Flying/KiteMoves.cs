namespace Corvanta.Dovodizudud.EnergyGirl;

/// <summary>What she can do on her kite.</summary>
static class KiteMoves
{
    public static readonly Puppet Puppet = KiteGirl.Front.Knowing(
        """
        idle 2.6s loop
          root.y       0:0 1.3:-18 2.6:0
          body         0:-3 1.3:3 2.6:-3
          head         0:3 1.2:-2 2.6:3
          arms         0:0 1.4:16 2.6:0
          legL         0:-6 .9:12 1.8:-2 2.6:-6
          legR         0:10 .8:-6 1.7:8 2.6:10

        fly .7s loop
          body         0:-24 .7:-24
          body.squash  0:1.05 .35:1.02 .7:1.05
          head         0:16 .7:16
          armR         0:64 .35:56 .7:64
          armL         0:8 .35:18 .7:8
          legL         0:-8 .35:14 .7:-8
          legR         0:14 .35:-8 .7:14
          eyes         0:happy
          mouth        0:open

        blast 1.2s
          body         .4:-34 .56:14! .9:8 1.2:0
          body.squash  .4:.88 .56:1.1! 1.2:1
          armR         .4:66 .56:-6! .9:10 1.2:0
          armL         .4:-20 .56:40! 1.2:0
          eyes         .1:shut .5:wide .9:open
          mouth        .1:o .5:open 1.1:smile

        happy .9s loop
          root.y       0:0 .45:-36^ .9:0v
          body         0:-30 .45:-14 .9:-30
          head         0:20 .45:10 .9:20
          arms         0:30 .45:66 .9:30
          legs         0:0 .45:22 .9:0
          eyes         0:happy

        ask 1.4s loop
          root.y       0:0 .7:-12 1.4:0
          body         0:-18 .7:-24 1.4:-18
          head         0:8 .7:18 1.4:8
          arms         0:10 .7:34 1.4:10

        watch 2s loop
          root.y       0:0 1:-14 2:0
          body         0:-6 1:-2 2:-6
          armR         0:30 1:38 2:30
          eyes         0:wide

        settle .4s
          body.squash  .12:.92 .4:1!
          eyes         0:open

        vanish .4s hold
          body.size    .12:1.15 .4:.01v
          body         .4:160v

        appear .5s rouse
          body.size    0:.01 .4:1!
          body         0:-160 .4:0^
        """
    );

    public static string Of(string trigger) =>
        trigger switch
        {
            "Idle" or "FlyingEnd" or "HappyEnd" or "DeterminedEnd" => "idle",
            "Flying" or "Exit" => "fly",
            "Blast" => "blast",
            "Happy" => "happy",
            "Determined" => "ask",
            "LookRight" => "watch",
            "LookToIdle" => "settle",
            "ExplosionPose" => "surprise",
            "Wave" => "wave",
            "Teleport Out" => "vanish",
            "Teleport In" => "appear",
            _ => throw new ArgumentException($"She knows no trigger \"{trigger}\"."),
        };
}
