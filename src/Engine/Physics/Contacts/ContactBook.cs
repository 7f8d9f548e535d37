using System.Runtime.InteropServices;

namespace Drellix.Engine.Physics.Contacts;

/// <summary>Keeps the pairs that touch from step to step, and tells both sides when a contact begins, lasts and ends.</summary>
sealed class ContactBook
{
    readonly List<Pair> _ended = [];
    readonly List<(float Moment, int Index)> _begun = [];
    List<Pair> _pairs = [], _next = [];

    public FoundPairs Found { get; } = new();

    /// <summary>Merges last step's pairs with those found; both are sorted by the age of their colliders.</summary>
    public void Compare()
    {
        Found.Sort();
        _next.Clear();
        foreach (ref var pair in CollectionsMarshal.AsSpan(_pairs))
        {
            while (!Found.IsAtEnd && Found.Key < pair.Key) Begin(Found.Take());
            bool isFound = !Found.IsAtEnd && Found.Key == pair.Key;
            if (pair.IsCurrent && (isFound || (!pair.A.IsMoved && !pair.B.IsMoved)))
            {
                pair.IsNew = false;
                _next.Add(pair);
                if (isFound) Found.Take();
                continue;
            }
            if (!pair.IsUntold) _ended.Add(pair);
            if (isFound) Begin(Found.Take());
        }
        while (!Found.IsAtEnd) Begin(Found.Take());
        (_pairs, _next) = (_next, _pairs);
        _next.Clear();
        Found.Clear();
    }

    /// <summary>
    /// Ends first, then beginnings by their moment, then what lasts. Handlers may change anything: who was switched off or
    /// changed meanwhile hears and causes nothing more.
    /// </summary>
    public void Deliver()
    {
        foreach (ref var pair in CollectionsMarshal.AsSpan(_ended))
        {
            var kind = pair.IsTrigger ? ContactKind.TriggerExit : ContactKind.CollisionExit;
            if (Hears(pair.A, pair.LifeA)) Tell(pair, kind, isFirst: true);
            if (Hears(pair.B, pair.LifeB)) Tell(pair, kind, isFirst: false);
        }
        _ended.Clear();

        _begun.Sort(static (a, b) => a.Moment != b.Moment ? a.Moment.CompareTo(b.Moment) : a.Index.CompareTo(b.Index));
        var pairs = CollectionsMarshal.AsSpan(_pairs);
        foreach (var (_, index) in _begun)
        {
            if (pairs[index].IsCurrent) TellBoth(pairs[index], pairs[index].IsTrigger ? ContactKind.TriggerEnter : ContactKind.CollisionEnter);
            else pairs[index].IsUntold = true;
        }
        _begun.Clear();

        foreach (ref var pair in pairs)
            if (pair.IsTrigger && !pair.IsNew && pair.IsCurrent) TellBoth(pair, ContactKind.TriggerStay);
    }

    void Begin(Pair pair)
    {
        if (pair.IsWeak) return;
        _begun.Add((pair.Moment, _next.Count));
        pair.IsNew = true;
        _next.Add(pair);
    }

    /// <summary>Still there, and not switched off and on since.</summary>
    static bool Hears(Collider collider, int life) => collider.IsIn && life >= collider.Since;

    static void TellBoth(in Pair pair, ContactKind kind)
    {
        Tell(pair, kind, isFirst: true);
        Tell(pair, kind, isFirst: false);
    }

    static void Tell(in Pair pair, ContactKind kind, bool isFirst)
    {
        var contact = isFirst ? new Contact(pair.A, pair.B, pair.Normal) : new Contact(pair.B, pair.A, -pair.Normal);
        ContactDelivery.Tell(contact.Own.Object, kind, contact);
    }
}
