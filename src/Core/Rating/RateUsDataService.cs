namespace Corvanta.Services.RateUs;

/// <summary>Keeps the <see cref="RateUsData"/> through the data service.</summary>
public sealed class RateUsDataService : IRateUsDataService
{
    readonly IDataService _dataService = ModuleRegistry.Instance.GetModule<IDataService>();

    public void UpdateDisplayedCounter(int value) =>
        _dataService.Save(new RateUsData { DisplayCounter = value }).Forget(this);
}

public sealed class RateUsData
{
    public int DisplayCounter { get; set; }
}
