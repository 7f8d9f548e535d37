/*
 * Runs ChatTranslator against a page that answers from memory and a scripted server, and checks
 * what is asked of the page and what the server is told. The translator works while frames of the
 * world pass, so the test steps them until the task is done.
 */
using System.Net;

namespace Drellix.Game.Tests.Net;

public sealed class ChatTranslatorTests : IDisposable
{
    readonly World _world = new();
    readonly ScriptedServer _server = new();

    public void Dispose() => _world.Dispose();

    /// <summary>The language that the server names, the page's answer, and what the server then hears: the text and its language.</summary>
    [Theory]
    [InlineData("", 200, """[[["Good ","","","",1],["skipped"],["day","","","",1]],1,2,3,4,5,6,7,[["fr"]]]""", "Good day", "fr")]
    [InlineData("fr", 200, """[[["Good day","","","",1]]]""", "Good day", "fr")]
    [InlineData("auto", 200, """[[["Good day","","","",1]]]""", "Good day", "unknown")]
    [InlineData("", 200, """{"error":1}""", "", "unknown")]
    [InlineData("", 200, "no json", "", "")]
    [InlineData("", 503, "", "", "Service Unavailable")]
    public async Task The_server_hears_what_the_page_said(string source, int status, string answer, string text, string language)
    {
        var page = new Page((HttpStatusCode)status, answer);
        // The session is shared by the whole program and must be set before translating, as the
        // result is sent through it.
        SocketClient.SetActiveSession(_server);
        var translating = new ChatTranslator(_world, new Uri("http://page.example"), page)
            .Translate(new() { sourceText = "a&b=ü", targetLanguage = "e&n", sourceLanguage = source });
        while (!translating.IsCompleted) _world.Loop.Frames(1);
        // The task is finished by now; awaiting it brings out an exception that it may hold.
        await translating;
        var told = Assert.IsType<CSGoogleTranslateClient>(_server.Last);
        // The pieces "Good " and "day" are joined, and one without a second entry is skipped. The
        // language is the detected one, else the one asked for, else "unknown". A failed request
        // sends an empty text with the reason in place of the language.
        Assert.Equal((text, language), (told.translatedText, told.detectedSourceLanguage));
        // An empty source asks for "auto". The & and = inside the values must be escaped, or they
        // would split the query.
        Assert.Equal($"/translate_a/single?client=gtx&sl={(source.Length > 0 ? source : "auto")}&tl=e%26n&dt=t&q=a%26b%3D%C3%BC", page.Asked!.PathAndQuery);
        // What players write must not end up in the log.
        Assert.DoesNotContain(_world.Log.Lines, line => line.Text.Contains("a&b", StringComparison.Ordinal));
    }

    /// <summary>
    /// Keeps the address it was asked for and gives the prepared answer without any network.
    /// </summary>
    sealed class Page(HttpStatusCode status, string answer) : HttpMessageHandler
    {
        public Uri? Asked { get; private set; }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Asked = request.RequestUri;
            return Task.FromResult(new HttpResponseMessage(status) { Content = new StringContent(answer) });
        }
    }
}
