using System.Runtime.CompilerServices;

namespace Drellix.Game.Sdk.SignIn;

/// <summary>Fetches the pictures of linked accounts. Their addresses come from other players, so they are not trusted.</summary>
public sealed class AvatarPictures(World world, HttpMessageHandler? handler = null) : IDisposable
{
    /// <summary>Bytes.</summary>
    const int Largest = 256 << 10;

    static readonly TimeSpan _patience = TimeSpan.FromSeconds(10);

    readonly ConditionalWeakTable<Image, string> _wanted = [];
    readonly Dictionary<string, Task<bool?>> _loads = [];
    HttpClient? _client;

    /// <summary>Shows the drawn face, and the picture once it is there, if the image is not to show somebody else by then.</summary>
    /// <param name="face">Name of an icon.</param>
    /// <param name="address">Of the picture; none leaves the face.</param>
    public async Task Show(Image image, string? face, string? address)
    {
        image.Icon = face;
        _wanted.AddOrUpdate(image, address ?? "");
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttps) return;
        if (!_loads.TryGetValue(address, out var load)) _loads.Add(address, load = Load(uri, address));
        // The connection may be back for the next one who asks.
        if (await load is not { } isThere) _loads.Remove(address);
        else if (isThere && image.IsAlive() && _wanted.TryGetValue(image, out var wanted) && wanted == address) image.Icon = address;
    }

    public void Dispose() => _client?.Dispose();

    /// <returns>Whether it can be shown; null without a connection.</returns>
    async Task<bool?> Load(Uri uri, string name)
    {
        try
        {
            _client ??= new HttpClient(handler ?? new SocketsHttpHandler { AllowAutoRedirect = false })
            {
                MaxResponseContentBufferSize = Largest,
                Timeout = _patience,
            };
            return world.Pictures.TryAdd(name, await _client.GetByteArrayAsync(uri));
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException)
        {
            return null;
        }
    }
}
