namespace Corvanta.Bootstrap.Impl;

/// <summary>Waits for the <see cref="IBootstrapLoadComponent"/> of each object in turn; one that fails is passed over.</summary>
public sealed class CorvantaBootloader(Func<IEnumerable<StageObject>> bootstrapComponents) : IBootloader
{
    public async Task<ExitCode> Load()
    {
        foreach (var component in GetBootstrapComponents())
        {
            try
            {
                await component.Load();
            }
            catch (Exception error)
            {
                Log.Error(
                    new InvalidOperationException(
                        $"Error loading component {component.GetType().Name}: {error.Message}",
                        error
                    )
                );
            }
        }
        return ExitCode.Success;
    }

    List<IBootstrapLoadComponent> GetBootstrapComponents() =>
        [
            .. bootstrapComponents()
                .Select(each => each.Get<IBootstrapLoadComponent>())
                .OfType<IBootstrapLoadComponent>(),
        ];
}
