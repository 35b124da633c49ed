namespace VEM.Harness;

/// <summary>
/// Chooses what a walk does next: what has been tried least, or what has led towards a place where much is untried. Blind taps
/// would hardly ever get three popups deep.
/// </summary>
sealed class Curiosity(Random random)
{
    /// <summary>What is left of a place's appeal, one step further away.</summary>
    const double Fading = 0.9;

    /// <summary>What has made the client call the server changes the world, and is worth doing again.</summary>
    const double CallingAppeal = 4;

    /// <summary>After so many, a screen and its popups have half of their appeal: a walk goes wide before it goes deep.</summary>
    const double TapsToTire = 30;

    readonly Dictionary<string, Tries> tried = [];
    readonly Dictionary<string, Spot> spots = [];

    sealed class Tries
    {
        public int Count;
        public bool Calls;
    }

    sealed class Way(Tries own, Tries kind, Tries region)
    {
        public Tries Own => own;
        public Spot? LeadsTo;

        public double Novelty =>
            (own.Calls ? CallingAppeal : 1) / (1.0 + 4 * own.Count * own.Count) / (1 + kind.Count) / (1 + region.Count / TapsToTire);

        public double Appeal => Math.Max(Novelty, Fading * (LeadsTo?.Appeal ?? 0));

        public void Take()
        {
            own.Count++;
            kind.Count++;
            region.Count++;
        }
    }

    sealed class Spot
    {
        public Dictionary<string, Way> Known { get; } = [];
        public Way[] Open = [];
        public double Appeal;
    }

    (Spot From, Way Way)? last;

    /// <param name="region">The place without its popups.</param>
    /// <param name="hasCalled">Whether the client has called the server since the last choice.</param>
    public Handle Choose(string region, string place, IReadOnlyList<Handle> handles, bool hasCalled)
    {
        Spot spot = Get(spots, place);
        if (last is var (from, way))
        {
            way.LeadsTo = spot == from ? null : spot;
            way.Own.Calls = hasCalled;
        }
        spot.Open = [.. handles.Select(handle => WayOf(spot, handle, region))];
        Reconsider();
        int chosen = Enumerable.Range(0, handles.Count).MaxBy(each => spot.Open[each].Appeal * (1 + 0.15 * random.NextDouble()));
        last = (spot, spot.Open[chosen]);
        spot.Open[chosen].Take();
        return handles[chosen];
    }

    /// <summary>The walk has done something else: where it stands next says nothing of the last choice.</summary>
    public void LoseTrack() => last = null;

    Way WayOf(Spot spot, Handle handle, string region) =>
        spot.Known.TryGetValue(handle.Name, out Way? way) ? way : spot.Known[handle.Name] = new Way(Get(tried, handle.Name), Get(tried, handle.Kind), Get(tried, region));

    /// <summary>From nothing each time: places that lead to each other would keep up each other's appeal.</summary>
    void Reconsider()
    {
        foreach (Spot spot in spots.Values)
            spot.Appeal = 0;
        for (bool hasRisen = true; hasRisen; )
        {
            hasRisen = false;
            foreach (Spot spot in spots.Values)
            {
                foreach (Way way in spot.Open)
                {
                    if (way.Appeal is var appeal && appeal > spot.Appeal)
                        (spot.Appeal, hasRisen) = (appeal, true);
                }
            }
        }
    }

    static T Get<T>(Dictionary<string, T> all, string name)
        where T : new() => all.TryGetValue(name, out T? found) ? found : all[name] = new T();
}
