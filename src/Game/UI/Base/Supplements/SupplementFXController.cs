namespace Drellix.Game.UI.Base;

/// <summary>Sparks fly from all sides into the picture of what was bought, which then flashes.</summary>
public sealed class SupplementFXController : Component
{
    /// <summary>Seconds for which the flash is seen before the player may go on.</summary>
    const float ImpactTime = 0.2f;

    [Setting("What flies, one for each flight.")] UIRect[] _seeds = [];
    [Setting("Flights a second.")] float _speedFlyBeginning = 1;
    [Setting("Longest pause between two of them, in seconds.")] float _timeBetween = 1;
    [Setting("Where they begin.")] UIRect[] _startPoints = [];
    [Setting("By which way they come.")] UIRect[] _middlePoints = [];
    [Setting] UIRect _endPoint;
    [Setting("Shown while they arrive.")] UIRect _absorbFx;
    [Setting] Sparks _impactFx;

    readonly List<Flight> _flights = [];
    int _arrived;

    /// <summary>The player has to stay until it is over.</summary>
    public bool IsCrafting { get; private set; }

    public void StartCraft()
    {
        StopRoutines();
        Clear();
        IsCrafting = true;
        _absorbFx.Object.Show();
        StartRoutine(Spawn());
    }

    protected override void OnFrame()
    {
        for (int i = _flights.Count - 1; i >= 0; i--)
        {
            var flight = _flights[i];
            flight.Step += World.Time.RealDelta * _speedFlyBeginning;
            flight.Seed.Position = flight.Place.At(0);
            if (flight.Step < 1) continue;
            flight.Seed.Object.Hide();
            _flights.RemoveAt(i);
            _arrived++;
            if (_arrived == _seeds.Length) Impact();
        }
    }

    protected override void OnDisabled() => Clear();

    /// <summary>Looks draw their own chance, so that they never change the course of a seeded run.</summary>
    IEnumerator<Wait> Spawn()
    {
        var random = Random.Shared;
        foreach (var seed in _seeds)
        {
            var start = _startPoints[random.Next(_startPoints.Length)];
            var middle = _middlePoints[random.Next(_middlePoints.Length)];
            _flights.Add(new Flight(seed, start.Centre, middle.Centre, _endPoint.Centre));
            seed.Position = start.Position;
            seed.Object.Show();
            yield return Wait.RealSeconds(random.NextSingle() * _timeBetween);
        }
    }

    void Impact()
    {
        AudioManager.Play2DSfx("ui_buy_coin");
        _absorbFx.Object.Hide();
        _impactFx.Object.Show();
        _impactFx.Play();
        Later(Wait.RealSeconds(ImpactTime), () => IsCrafting = false);
    }

    void Clear()
    {
        IsCrafting = false;
        _arrived = 0;
        _flights.Clear();
        foreach (var seed in _seeds) seed.Object.Hide();
        _absorbFx.Object.Hide();
        _impactFx.Object.Hide();
    }

    sealed class Flight(UIRect seed, Vector2 start, Vector2 middle, Vector2 end)
    {
        /// <summary>From 0 at the start to 1.</summary>
        public float Step;

        public UIRect Seed => seed;

        public Vector2 Place => Vector2.Lerp(Vector2.Lerp(start, middle, Step), Vector2.Lerp(middle, end, Step), MathF.Min(1, Step));
    }
}
