using System.Numerics;

namespace VEM.Engine;

/// <summary>Arranges children in rows, starting at the upper left.</summary>
public sealed class Grid : Component, IArrangement
{
    public int Columns { get; set; } = 1;
    public Vector2 Gap { get; set; }

    /// <summary>The size of each child. If it is null, the children keep their sizes, and the first one determines the distances.</summary>
    public Vector2? Cell { get; set; }

    /// <summary>Whether the object's height is adapted to the rows.</summary>
    public bool FitContent { get; set; }

    protected internal override void OnEnable() => GameLoop.Current.Stage.ArrangeLater(this);

    public void Arrange()
    {
        if (!IsRunning)
            return;
        List<SceneObject> children = [.. Object.Children.Where(child => child.ActiveSelf)];
        if (children.Count == 0)
            return;
        Vector2 cell = Cell ?? children[0].Place.Size;
        int rows = (children.Count + Columns - 1) / Columns;
        Vector2 whole = new Vector2(Columns, rows) * (cell + Gap) - Gap;
        if (FitContent)
            Place.Size = Place.Size with { Y = whole.Y };
        Box own = Place.Rect;
        Vector2 corner = new(own.Center.X - whole.X / 2, FitContent ? own.Top : own.Center.Y + whole.Y / 2);
        for (int i = 0; i < children.Count; i++)
        {
            Place place = children[i].Place;
            if (Cell is { } size)
                place.Size = size;
            Vector2 step = new Vector2(i % Columns, -(i / Columns)) * (cell + Gap);
            Vector2 position = corner + step + new Vector2(cell.X * place.Pivot.X, -cell.Y * (1 - place.Pivot.Y));
            place.LocalPosition = new Vector3(position, place.LocalPosition.Z);
        }
    }
}
