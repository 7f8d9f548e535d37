using System.Net;
using System.Text;

namespace Drellix.Game.Sdk;

/// <summary>Posts JSON. The client is made by the first post, so who sends nothing has none.</summary>
public sealed class SdkPost : IDisposable
{
    /// <summary>Bytes of an answer; more is refused.</summary>
    const int LongestAnswer = 1 << 20;

    HttpClient? _client;

    /// <summary>Gives the answer's text; throws what went wrong on the way and any status but success.</summary>
    public async Task<string> Send(Uri address, string json, TimeSpan timeout, params (string Name, string Value)[] headers)
    {
        // A redirection might lead to where nothing is encrypted.
        _client ??= new HttpClient(new SocketsHttpHandler { AllowAutoRedirect = false }) { MaxResponseContentBufferSize = LongestAnswer };
        using var request = new HttpRequestMessage(HttpMethod.Post, address) { Content = new StringContent(json, Encoding.UTF8, "application/json") };
        foreach (var (name, value) in headers) request.Headers.TryAddWithoutValidation(name, value);
        using var end = new CancellationTokenSource(timeout);
        using var response = await _client.SendAsync(request, end.Token).ConfigureAwait(false);
        string text = await response.Content.ReadAsStringAsync(end.Token).ConfigureAwait(false);
        if (response.StatusCode is >= HttpStatusCode.OK and < HttpStatusCode.MultipleChoices) return text;
        throw new HttpRequestException($"The answer was {(int)response.StatusCode} {response.StatusCode}.", null, response.StatusCode);
    }

    public void Dispose() => _client?.Dispose();
}
