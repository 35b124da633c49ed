namespace VEM.Widgets;

public class ChangeColorChildren : Component
{
    public void GrayOut(bool grey) { }
}
