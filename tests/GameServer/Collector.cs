using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace Drellix.GameServer;

/// <summary>Takes what games tell about how they are played, and gives them values that hold for their player.</summary>
public sealed class Collector
{
    const string ValuesPage = "/getRemoteConfigsByFilters";

    readonly Lock _lock = new();
    readonly List<(string Page, JsonObject Message)> _messages = [];
    readonly Dictionary<string, JsonNode> _values = [];
    int _refusals;

    /// <summary>The page and what it was told, in order.</summary>
    public (string Page, JsonObject Message)[] Messages
    {
        get { lock (_lock) return [.. _messages]; }
    }

    /// <summary>The name of the test in which all players take part.</summary>
    public string Test { get; set; } = "";

    /// <summary>Takes nothing, as a broken service does.</summary>
    public bool IsBroken { get; set; }

    /// <summary>Posts that came while it was broken.</summary>
    public int Refusals => _refusals;

    public void SetValue(string name, JsonNode value)
    {
        lock (_lock) _values[name] = value;
    }

    internal async Task Serve(HttpContext context)
    {
        if (IsBroken)
        {
            Interlocked.Increment(ref _refusals);
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
            return;
        }
        var body = await JsonNode.ParseAsync(context.Request.Body);
        string answer = context.Request.Path.Value!.EndsWith(ValuesPage, StringComparison.Ordinal) ? GiveValues() : Take(body!.AsObject());
        await context.Response.WriteAsync(answer);
    }

    string GiveValues()
    {
        lock (_lock)
        {
            var values = _values.Select(value => new JsonObject { ["name"] = value.Key, ["value"] = value.Value.DeepClone(), ["abTesting"] = Test.Length > 0 });
            return new JsonObject { ["runningABTesting"] = Test, ["configs"] = new JsonArray([.. values]) }.ToJsonString();
        }
    }

    string Take(JsonObject post)
    {
        string page = ((string)post["URL"]!)[((string)post["URL"]!).LastIndexOf('/')..];
        lock (_lock) _messages.Add((page, JsonNode.Parse((string)post["data"]!)!.AsObject()));
        return "SS";
    }
}
