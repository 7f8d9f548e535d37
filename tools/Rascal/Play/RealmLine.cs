using System.Text;
using System.Text.Json.Nodes;
using Drellix.Game.Net.Messages;
using Drellix.Game.Net.Session;
using Drellix.GameServer;

namespace Drellix.Rascal.Play;

/// <summary>One device's way to the server, on which messages take frames, not time: so a career with a server repeats, too.</summary>
sealed class RealmLine(Realm realm, Weather weather) : IServerLine
{
    /// <summary>Nobody asks for it.</summary>
    public static readonly Uri Address = new("http://localhost/drellix/");

    Channel? _channel;

    public Weather Weather => weather;

    /// <summary>Whether something was under way when the last connection ended; null as long as none has in this run.</summary>
    public bool? HasLost { get; private set; }

    /// <summary>That of another device.</summary>
    public RealmLine MakeOther() => new(realm, new Weather());

    /// <summary>Seconds of game time since the game could last complain of the line. While a battle stands still it does not look after it.</summary>
    public float FineFor { get; private set; }

    public void Pass(float seconds) => FineFor = weather.IsFine ? FineFor + seconds : 0;

    /// <summary>Something has happened from which the game may need a while to recover.</summary>
    public void Upset() => FineFor = 0;

    /// <summary>In the next frame, as no answer comes at once: whoever wants to hear of it may not listen yet.</summary>
    public async Task<bool> IsAnswered(CancellationToken token)
    {
        await Delay.RealSeconds(0.001f, token);
        return weather is { IsDown: false, IsHung: false, IsUnseen: false };
    }

    public ZChannel MakeChannel()
    {
        Upset();
        HasLost = null;
        return _channel = new Channel(this, realm, weather);
    }

    /// <summary>The connection ends without a word. The game comes back by itself.</summary>
    public void Drop()
    {
        Upset();
        _channel?.Drop();
    }

    /// <summary>The program is gone: what it said last may have left the machine or not, and nobody answers it.</summary>
    public void Cut() => _channel?.Disconnect();

    /// <summary>The server says something that no server should.</summary>
    public void Hear(string text) => _channel?.Hear(text);

    sealed class Channel(RealmLine line, Realm realm, Weather weather) : ZChannel
    {
        /// <summary>Frames until a new try.</summary>
        const int Pause = 60;

        /// <summary>The player is on another device, or was there. A line that stands does not lose this alone.</summary>
        static bool IsWarning(string name) => name is "s0.6" or "s0.8";

        readonly Queue<(long Due, string Name, string Message)> _leaving = new();
        readonly Queue<(long Due, string Text)> _coming = new();
        World _world = null!;
        EventReader _reader = null!;
        End? _end;
        bool _isOver, _wasConnected;
        long _nextTry;
        int _said;

        long Now => _world.Time.Frame;

        public override void Start()
        {
            _world = World.Current;
            _reader = new EventReader(_world.Log);
            _world.Loop.During(FramePhase.Input, Run);
            _world.LifeToken.Register(Disconnect);
        }

        /// <summary>The one message that comes from another thread is of no matter here.</summary>
        public override void Send(ZMessage message)
        {
            if (_end is not null && message is not ZPing) _leaving.Enqueue((Now + weather.Delay, message.GetEvent(), Json.Write(message)));
        }

        public override void Disconnect()
        {
            _isOver = true;
            Forget();
        }

        public void Drop()
        {
            if (_end is null) return;
            line.HasLost = _leaving.Count + _coming.Count > 0;
            Forget();
            _nextTry = Now + Pause;
            Session?.OnChannelDisconnected();
        }

        public void Hear(string text) => _coming.Enqueue((Now, text));

        void Forget()
        {
            _end = null;
            weather.IsHung = false;
            _leaving.Clear();
            _coming.Clear();
        }

        void Run()
        {
            if (_isOver) return;
            if (weather.IsDown) Drop();
            else if (_end is null && Now >= _nextTry) Connect();
            if (weather.IsHung) return;
            while (_leaving.TryPeek(out var next) && next.Due <= Now && _end is { } end)
            {
                _leaving.Dequeue();
                realm.Take(end, next.Name, JsonNode.Parse(next.Message)!.AsObject());
            }
            if (_end is not null) realm.SendLate(_end);
            while (_coming.TryPeek(out var next) && next.Due <= Now)
            {
                _coming.Dequeue();
                if (_reader.Read(Encoding.UTF8.GetBytes(next.Text)) is { } message) Session?.OnMessage(message);
            }
        }

        void Connect()
        {
            _end = new End(this, weather);
            if (_wasConnected) Session?.OnChannelReconnected();
            _wasConnected = true;
            Session?.OnChannelConnected();
        }

        void Take(End from, string name, JsonObject message)
        {
            if (from != _end || (weather.IsMute && !IsWarning(name))) return;
            // What opens a session is no matter of the server's moods.
            bool isEvent = !IsWarning(name) && !name.StartsWith("z_", StringComparison.Ordinal);
            if (isEvent && weather.LosesOneOf > 0 && ++_said % weather.LosesOneOf == 0) return;
            string text = new JsonArray(name, message).ToJsonString();
            for (int i = isEvent && weather.Echoes ? 2 : 1; i > 0; i--) _coming.Enqueue((Now + weather.Delay, text));
        }

        /// <summary>Where the server holds the line.</summary>
        sealed class End(Channel channel, Weather weather) : Line
        {
            public override Spoiler? Spoiler => weather.Spoiler;

            public override void Send(string name, JsonObject message) => channel.Take(this, name, message);
        }
    }
}
