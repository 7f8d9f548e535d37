using System.Net;
using System.Net.Http;
using System.Text.Json.Serialization;

namespace Drellix.Game.Sdk;

/// <summary>A message on its way, also over the end of a run.</summary>
public sealed class DataWrapper
{
    public string MessageType = "";

    /// <summary>Of the collector; its address may be another one by the time the message leaves.</summary>
    public string Path = "";
    public string Data = "";

    [JsonIgnore] public int Refusals;
}

/// <summary>Posts the messages one after another. What the collector has not taken is kept, and sent again later.</summary>
public sealed class MessageSender(SdkSettings settings, GameSettings options, SdkPost post, ZData data)
{
    /// <summary>The oldest message gives way to one more.</summary>
    public const int MaxSize = 101;

    const string StoreKey = "Request_Queue", Accepted = "SS";

    /// <summary>Failed posts in a row that end a round, and refusals that end a message.</summary>
    const int MostFailures = 3, MostRefusals = 5;

    /// <summary>Seconds between two rounds, and after one that failed.</summary>
    const int Period = 5, SlowPeriod = 30;

    static readonly TimeSpan _patience = TimeSpan.FromSeconds(60);

    readonly List<DataWrapper> _waiting = [];
    int _period = Period, _beats;
    bool _isSending, _isChanged;

    public void Begin()
    {
        if (settings.Analytics is null) return;
        _waiting.InsertRange(0, data.GetOrDefault<DataWrapper[]>(StoreKey, []));
        _isChanged = true;
        Flush();
    }

    public void Enqueue(DwhMessage message) => Enqueue(message.GetType().Name, message.GetAPI(), message);

    /// <param name="page">Of the collector.</param>
    public void Enqueue(string type, string page, object message)
    {
        if (settings.Analytics is null || !options.SharesPlay) return;
        // The first may be on its way at this moment.
        if (_waiting.Count >= MaxSize) _waiting.RemoveAt(_isSending ? 1 : 0);
        _waiting.Add(new DataWrapper { MessageType = type, Path = page, Data = Json.Write(message) });
        _isChanged = true;
    }

    /// <summary>Comes once a second.</summary>
    public void Beat()
    {
        _beats++;
        if (_beats >= _period) Flush();
    }

    public void Flush()
    {
        _beats = 0;
        if (!options.SharesPlay) Forget();
        if (settings.Analytics is { } address && !_isSending && _waiting.Count > 0) SendAll(address).Forget(this);
    }

    /// <summary>Leaves what waits for the next run, also what is on its way: better twice than never.</summary>
    public void Keep()
    {
        if (!_isChanged) return;
        _isChanged = false;
        if (_waiting.Count > 0) data.Save(StoreKey, _waiting);
        else data.Delete(StoreKey);
    }

    /// <summary>The player has changed his mind about what was to leave.</summary>
    void Forget()
    {
        _isChanged |= _waiting.Count > 0;
        _waiting.Clear();
    }

    async Task SendAll(Uri address)
    {
        _isSending = true;
        for (int failures = 0; failures < MostFailures && _waiting.Count > 0 && options.SharesPlay;)
        {
            var message = _waiting[0];
            bool isTaken = await Send(address, message);
            _waiting.Remove(message);
            _isChanged = true;
            failures = isTaken ? 0 : failures + 1;
            if (!isTaken && message.Refusals < MostRefusals) _waiting.Add(message);
            if (failures == MostFailures) _period = SlowPeriod;
        }
        _isSending = false;
    }

    async Task<bool> Send(Uri address, DataWrapper message)
    {
        string url = address + message.Path;
        try
        {
            string answer = await post.Send(new Uri(url), Json.Write(new { message.MessageType, URL = url, data = message.Data }), _patience);
            if (answer.Trim().Trim('"') == Accepted) return true;
            message.Refusals++;
        }
        catch (HttpRequestException error) when (error.StatusCode is >= HttpStatusCode.BadRequest and < HttpStatusCode.InternalServerError)
        {
            message.Refusals++;
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException or UriFormatException)
        {
            // The way there is down, which is not this message's fault.
        }
        return false;
    }
}
