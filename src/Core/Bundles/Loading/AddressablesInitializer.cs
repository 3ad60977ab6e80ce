namespace Corvanta.AddressablesImplementation;

/// <summary>Gets the content ready while the first scene loads. Nothing waits for it.</summary>
public static class AddressablesInitializer
{
    public static void OnAppStart()
    {
        Packages.Prepare().Forget();
        Packages.Check().Forget();
    }
}
