namespace Corvanta.Core.Tests;

public sealed class ModuleRegistryTests
{
    [Fact]
    public void A_key_holds_one_module_until_that_one_leaves()
    {
        using var show = new Rehearsal();
        var (registry, first, second) = (ModuleRegistry.Instance, new Bell(), new Bell());
        var changes = new List<string>();
        registry.OnModuleRegistered = (key, _) => changes.Add($"+{key.Name}");
        registry.OnModuleUnregistered = key => changes.Add($"-{key.Name}");

        registry.RegisterModule<IBell>(first);
        Assert.False(registry.RegisterModuleIfNone<IBell>(second));
        Assert.False(registry.UnregisterModuleIfRegistered<IBell>(second));
        Assert.Equal(
            $"Interface of type {typeof(IBell).FullName} already registered!",
            Assert.Throws<ArgumentException>(() => registry.RegisterModule<IBell>(second)).Message
        );
        Assert.Same(first, registry.GetModule<IBell>());
        Assert.Null(registry.GetModuleOrNull<Bell>());

        Assert.True(registry.UnregisterModuleIfRegistered<IBell>(first));
        Assert.EndsWith(" not registered!", Assert.Throws<ArgumentException>(registry.GetModule<IBell>).Message);
        Assert.Equal(["+IBell", "-IBell"], changes);
    }

    interface IBell;

    sealed record Bell : IBell;
}
