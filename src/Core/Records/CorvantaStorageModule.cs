using Mirolune.DataService.LocalStorage.Impl;

namespace Corvanta.Services.DataService;

/// <summary>The records lie among the game's own files.</summary>
public sealed class CorvantaStorageModule : LocalStorageModule
{
    public static string Folder => Path.Combine(Folders.Data, "LocalStorage");

    protected override string RootPath => Folder;
}
