/*
 * Makes a new temporary folder, opens stores with the state and key files inside it, and deletes
 * the folder with all its content on disposal.
 */
namespace Drellix.Engine.Tests.Storage;

/// <summary>A folder that is gone after the test.</summary>
sealed class TestFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("drellix-test").FullName;

    public string this[string file] => System.IO.Path.Combine(Path, file);

    public EncryptedStore OpenStore(string? setting = null) => new(this["game_state"], new StoreKey(this["store.key"], setting));

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
