namespace Corvanta.Look.Paper;

/// <summary>How one joint is turned, stretched and moved.</summary>
public record struct JointPose(float Rot = 0, float Sx = 1, float Sy = 1, float Dx = 0, float Dy = 0);
