namespace Drellix.Game.Net.Session;

/// <summary>The way through the internet. It is there when the page at the server's own address gives any answer.</summary>
public sealed class WebLine(ServerSettings server) : IServerLine, IDisposable
{
    /// <summary>Seconds for an answer.</summary>
    const float LongestAnswer = 1;

    HttpClient? _client;

    public async Task<bool> IsAnswered(CancellationToken token)
    {
        if (!server.HasServer) return false;
        // An answer that leads elsewhere is one too; following it could leave the web.
        _client ??= new(new SocketsHttpHandler { AllowAutoRedirect = false }) { Timeout = TimeSpan.FromSeconds(LongestAnswer) };
        try
        {
            using var answer = await _client.GetAsync(server.Address, HttpCompletionOption.ResponseHeadersRead, token);
            return true;
        }
        catch (Exception error) when (error is HttpRequestException or OperationCanceledException)
        {
            return false;
        }
    }

    public ZChannel MakeChannel() => new ZSocketIOChannel(server);

    public void Dispose() => _client?.Dispose();
}
