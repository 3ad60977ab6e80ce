using Corvanta.Vadavizeza.TimeOut;

namespace Corvanta;

/// <summary>Put into any scene, it ends the play time a second later.</summary>
public sealed class TestingTimeOut : Component
{
    protected override void OnFirstFrame() =>
        this.Invoke(() => TimeOut.InitTimeOut(Testing.Depth, 20, 21, Testing.LogDone), 1);
}
