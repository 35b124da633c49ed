namespace VEM.Widgets;

/// <summary>The unit that is shown after a count.</summary>
public enum EventItemUnitType
{
    Piece = 0,
    Person = 1,
    Times = 2,
}
