namespace Zadarid.GameData.EyeRobot;

/// <summary>Whether a child is asked to rest its eyes now and then. A grown-up can switch that off.</summary>
public sealed class EyeRobotData
{
    public bool Status { get; set; } = true;
}
