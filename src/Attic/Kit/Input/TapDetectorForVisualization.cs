namespace Corvanta.Dovodizudud.Utilities.AffordanceAndTapVisualization;

/// <summary>Makes its calls at each press on its collider, while the gate is open.</summary>
public sealed class TapDetectorForVisualization : Component, IPressed
{
    public CallList OnTap { get; } = [];

    void IPressed.OnPressed(Pointer pointer)
    {
        Log.Info("^^^^^^^^^tap detected");
        if (!InputController.InputAvailable)
            return;
        Log.Info("^^^^^^^^^ on tap Invoke");
        OnTap.Run(this);
    }

    protected override IEnumerable<string> CheckWiring() => OnTap.Faults();
}
