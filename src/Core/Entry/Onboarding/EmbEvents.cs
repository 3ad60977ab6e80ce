namespace Corvanta.Onboarding;

/// <summary>The labels by which the first screens speak to the rest of the game.</summary>
public static class EmbEvents
{
    public const string CHILDPROFILESELECTED = "ChildProfileSelected";
}
