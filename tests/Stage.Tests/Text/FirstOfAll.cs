using System.Runtime.CompilerServices;

namespace Corvanta.Stage.Tests;

static class FirstOfAll
{
    // In the game a theatre opens before anything is painted; here some test may paint first.
    [ModuleInitializer]
    internal static void BeginAsTheGameDoes() => RuntimeHelpers.RunClassConstructor(typeof(Theatre).TypeHandle);
}
