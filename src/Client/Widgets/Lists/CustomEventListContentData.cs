namespace VEM.Widgets;

/// <summary>A touch event of a row, with the row's model.</summary>
public class CustomEventListContentData(int id, int type, Vector2 position, PointerEvent? pointerEvent, IListItemModel item)
    : CustomEventData(id, type, position, pointerEvent)
{
    public IListItemModel ListItem => item;
}
