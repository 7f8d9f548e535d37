namespace Drellix.Game.Battle.Projectiles;

/// <summary>The bullets of a manager. They may come and go while it moves them.</summary>
public sealed class BulletList<T> where T : Component
{
    readonly List<T?> _bullets = new(64);
    readonly Dictionary<T, int> _places = new(64);

    public int Count => _places.Count;

    public void Add(T bullet)
    {
        if (_places.TryAdd(bullet, _bullets.Count)) _bullets.Add(bullet);
        else Log.Warning($"This bullet is already added in m_bulletList: {bullet}");
    }

    public void Remove(T bullet)
    {
        if (_places.Remove(bullet, out int place)) _bullets[place] = null;
        else Log.Warning($"This bullet is not found in m_bulletList: {bullet}");
    }

    /// <summary>From the last one on. Those that come meanwhile are moved the next time.</summary>
    public void MoveAll(Action<T, float> move, float deltaTime)
    {
        for (int i = _bullets.Count - 1; i >= 0; i--)
        {
            if (_bullets[i] is not { } bullet) continue;
            if (bullet.IsAlive()) move(bullet, deltaTime);
            else Remove(bullet);
        }
        CloseGaps();
    }

    void CloseGaps()
    {
        if (_places.Count == _bullets.Count) return;
        int end = 0;
        for (int i = 0; i < _bullets.Count; i++)
        {
            if (_bullets[i] is not { } bullet) continue;
            _places[bullet] = end;
            _bullets[end] = bullet;
            end++;
        }
        _bullets.RemoveRange(end, _bullets.Count - end);
    }
}
