namespace VEM.Harness;

/// <summary>
/// Chooses the next touch of a random walk through the game: one that was seldom tried, or one that leads towards a place where much is
/// still untried. With purely random taps, a walk would hardly ever get three popups deep.
/// </summary>
sealed class Curiosity(Random random)
{
    /// <summary>The name of a place consists of the names of its open views, with this text between them.</summary>
    public const string Over = " > ";

    /// <summary>The factor by which a place's appeal falls for each touch that it takes to get there.</summary>
    const double Fading = 0.93;

    /// <summary>
    /// The appeal of a touch after which the client has called the server. Such a touch changes the player's data, so it is worth
    /// repeating.
    /// </summary>
    const double CallingAppeal = 4;

    /// <summary>
    /// After this number of taps, a screen and its popups have half of their appeal, so that a walk sees many screens before it explores
    /// one deeply.
    /// </summary>
    const double TapsToTire = 150;

    /// <summary>How much the disappearance of a known button counts, compared with a touch that has led nowhere.</summary>
    const double Absence = 0.2;

    readonly Dictionary<string, Tries> tried = [];
    readonly Dictionary<string, Spot> spots = [];
    (Spot From, Way Way)? last;

    sealed class Tries
    {
        public int Count;
        public bool Calls;

        /// <summary>Whether a touch of this kind has closed a popup. If so, it is expected to close other popups as well.</summary>
        public bool Closes;
    }

    sealed class Way(Tries own, Tries kind, Tries region, Spot below)
    {
        /// <summary>
        /// The places to which this touch has led, each with the fraction of the place's appeal that the touch inherits. This fraction
        /// falls whenever the touch leads elsewhere.
        /// </summary>
        readonly Dictionary<Spot, double> leads = own.Closes ? new() { [below] = Fading } : [];

        public double Novelty =>
            (own.Calls ? CallingAppeal : 1) / (1.0 + 4 * own.Count * own.Count) / (1 + kind.Count) / (1 + region.Count / TapsToTire);

        public double Promise
        {
            get
            {
                double best = 0;
                foreach ((Spot spot, double share) in leads)
                    best = Math.Max(best, share * spot.Appeal);
                return best;
            }
        }

        public void Take()
        {
            own.Count++;
            kind.Count++;
            region.Count++;
        }

        public void Doubt(double tries)
        {
            foreach (Spot spot in leads.Keys)
                leads[spot] *= Math.Pow(Fading * Fading, tries);
        }

        public void Learn(Spot? end, bool hasCalled)
        {
            own.Calls = hasCalled;
            own.Closes |= end == below;
            Doubt(tries: 1);
            if (end is not null)
                leads[end] = Fading;
        }
    }

    sealed class Spot
    {
        public Dictionary<string, Way> Known { get; } = [];
        public Way[] Open = [];
        public double Appeal;
    }

    /// <summary>Records to which place the last touch has led.</summary>
    /// <param name="hasCalled">Whether the client has called the server since the last touch.</param>
    public void Arrive(string place, bool hasCalled)
    {
        Spot spot = Get(spots, place);
        last?.Way.Learn(spot == last.Value.From ? null : spot, hasCalled);
        last = null;
    }

    /// <param name="region">The name of the place without its popups.</param>
    public Handle Choose(string region, string place, IReadOnlyList<Handle> handles)
    {
        Spot spot = Get(spots, place);
        Way[] open = spot.Open = [.. handles.Select(handle => WayOf(region, place, handle))];
        foreach (Way gone in spot.Known.Values.Except(open))
            gone.Doubt(Absence);
        Reconsider(spot);
        return Take(region, place, handles.Zip(open).MaxBy(each => Appeal(each.Second)).First);

        double Appeal(Way way) => Math.Max(way.Novelty, way.Promise) * (1 + 0.05 * random.NextDouble());
    }

    /// <summary>Records that the walk makes this touch. Touches that <see cref="Choose"/> has not chosen are recorded as well.</summary>
    public Handle Take(string region, string place, Handle handle)
    {
        Way way = WayOf(region, place, handle);
        way.Take();
        last = (spots[place], way);
        return handle;
    }

    Way WayOf(string region, string place, Handle handle)
    {
        Dictionary<string, Way> known = Get(spots, place).Known;
        if (known.TryGetValue(handle.Name, out Way? way))
            return way;
        Spot below = Get(spots, place[..Math.Max(0, place.LastIndexOf(Over))]);
        return known[handle.Name] = new Way(Get(tried, handle.Name), Get(tried, handle.Kind), Get(tried, region), below);
    }

    /// <summary>
    /// Calculates the appeal of all places from scratch. Otherwise places that lead to each other would keep up each other's appeal.
    /// </summary>
    /// <param name="here">The current place. Touches that only lead back to it have no appeal.</param>
    void Reconsider(Spot here)
    {
        foreach (Spot spot in spots.Values)
            spot.Appeal = spot == here ? 0 : spot.Open.Select(way => way.Novelty).DefaultIfEmpty().Max();
        for (bool hasRisen = true; hasRisen; )
        {
            hasRisen = false;
            foreach (Spot spot in spots.Values.Where(spot => spot != here).Reverse())
            {
                foreach (Way way in spot.Known.Values)
                {
                    if (way.Promise is var promise && promise > spot.Appeal)
                        (spot.Appeal, hasRisen) = (promise, true);
                }
            }
        }
    }

    static T Get<T>(Dictionary<string, T> all, string name)
        where T : new() => all.TryGetValue(name, out T? found) ? found : all[name] = new T();
}
